import {type Ref, useImperativeHandle, useState} from 'react';
import {Image} from 'react-native';
import {pictures} from '@/img/pictures';
import {system} from '@/platform/system';
import {s} from '@/theme/styles';
import {ModalBox} from './ModalBox';
import {Text} from './Text';

export interface FingerprintModalHandle {
  open(): void;
  close(): void;
}

interface FingerprintModalAndroidProps {
  ref: Ref<FingerprintModalHandle>;
  /** The finger logs in; else it switches the fingerprint login on. */
  hasFingerprintToken: boolean;
  onClosed?: () => void;
}

/** What Android shows while its reader waits for a finger. iOS brings a prompt of its own. */
export function FingerprintModalAndroid({ref, hasFingerprintToken, onClosed}: FingerprintModalAndroidProps) {
  const [isOpen, setOpen] = useState(false);
  const isAndroid = system.os === 'android';
  useImperativeHandle(ref, () => ({
    open: () => setOpen(isAndroid),
    close: () => setOpen(false),
  }));
  const text = hasFingerprintToken ? 'Touch to login' : 'Touch to enable \n fingerprint login';
  return (
    <ModalBox
      isOpen={isOpen}
      onClose={() => setOpen(false)}
      onClosed={onClosed}
      aria-label={text}
      style={[s.aic, s.jcc, s.pa2, s.min_h4, s.w5]}
    >
      <Image source={pictures.fingerprintAndroid} style={[s.h3, s.w3, s.rm_contain, s.mb2]} />
      <Text style={[s.tc, s.primary]}>{text}</Text>
    </ModalBox>
  );
}
