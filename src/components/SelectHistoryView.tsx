/*
 * Lets a parent open a box of periods through `ref` and learn which one was pressed. The box keeps
 * its own open state; a choice calls `callback` and then closes it, while closing it otherwise
 * reports nothing.
 */
import {type Ref, useImperativeHandle, useState} from 'react';
import {s} from '@/theme/styles';
import {Button} from './Button';
import {controlName} from './controlNames';
import {ModalBox} from './ModalBox';
import {Text} from './Text';

/**
 * The order is part of the contract: "7 วัน" stands third and is reported as "2", so moving an
 * entry changes what callers get.
 */
const periods = ['วันนี้', 'เมื่อวานนี้', '7 วัน', '15 วัน', '30 วัน'];

interface SelectHistoryViewProps {
  ref: Ref<{open(): void}>;
  /** Gets the place of the chosen period, "0" to "4". */
  callback: (index: string) => void;
}

/** Asks for the period of a history. */
export function SelectHistoryView({ref, callback}: SelectHistoryViewProps) {
  const [isOpen, setOpen] = useState(false);
  useImperativeHandle(ref, () => ({open: () => setOpen(true)}));
  const choose = (index: number) => {
    callback(String(index));
    setOpen(false);
  };
  return (
    <ModalBox
      atBottom
      isOpen={isOpen}
      onClose={() => setOpen(false)}
      aria-label={controlName('period')}
      style={{height: 250}}
    >
      {periods.map((period, index) => (
        <Button key={period} onPress={() => choose(index)} style={[s.flx_i, s.aic, s.jcc, s.bg_primary]}>
          <Text style={s.white}>{period}</Text>
        </Button>
      ))}
    </ModalBox>
  );
}
