import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {View} from 'react-native';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {Colors} from '@/theme/colors';
import {fonts} from '@/theme/fonts';
import {s} from '@/theme/styles';
import {Button} from './Button';
import {ModalBox} from './ModalBox';
import {Text} from './Text';
import {Wheel, type WheelHandle, type WheelProps} from './Wheel';

interface WheelSheetProps {
  isOpen: boolean;
  /** What the sheet asks for, in a word. */
  label: string;
  /** They stand side by side. What is chosen on one counts at once. */
  wheels: readonly WheelProps[];
  /** The sheet's button was pressed. All wheels are at rest, and their last choices have arrived. */
  onClose: () => void;
  /** A press beside the sheet and the back key close it as well. */
  closesBeside?: boolean;
}

/** Asks for one or several things at the bottom of the screen, each on a wheel of its own. */
export function WheelSheet({isOpen, label, wheels, onClose, closesBeside = false}: WheelSheetProps) {
  const handles = useRef<(WheelHandle | null)[]>([]);
  const [isClosing, setClosing] = useState(false);
  const close = () => {
    for (const wheel of handles.current) wheel?.settle();
    setClosing(true);
  };
  const closeNow = useEffectEvent(() => {
    setClosing(false);
    onClose();
  });
  // Once drawn anew, the screen's `onClose` knows what a wheel has chosen on the way.
  useEffect(() => {
    if (isClosing) closeNow();
  }, [isClosing]);

  return (
    <ModalBox atBottom isOpen={isOpen} aria-label={label} onClose={closesBeside ? close : undefined}>
      {/* Drawn on top, yet reached after the wheels. */}
      <View style={{flexDirection: 'column-reverse'}}>
        <View style={[s.flx_row, s.ph3, s.pv2]}>
          {wheels.map((wheel, place) => (
            <Wheel
              key={wheel.label}
              {...wheel}
              // On iPhones a wheel may still turn while its sheet fades.
              onIndexChange={row => isOpen && wheel.onIndexChange(row)}
              ref={handle => {
                handles.current[place] = handle;
              }}
            />
          ))}
        </View>
        <View style={[s.flx_row, s.jcfe, s.ph2, styles.bar]}>
          <Button onPress={close} style={[s.jcc, s.ph2, {minHeight: 48}]}>
            <Text style={{color: Colors.bravik, fontFamily: fonts.semiBold}}>
              {translate(LocaleKeys.containers.register.info.button.bottom)}
            </Text>
          </Button>
        </View>
      </View>
    </ModalBox>
  );
}

const styles = {
  bar: {backgroundColor: Colors.gray, borderTopLeftRadius: 16, borderTopRightRadius: 16},
} as const;
