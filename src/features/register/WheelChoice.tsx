import {useState} from 'react';
import {ChoiceLine} from '@/components/ChoiceLine';
import {WheelSheet} from '@/components/WheelSheet';

interface WheelChoiceProps {
  label: string;
  /** Stands in the form while nothing is chosen. */
  prompt: string;
  /** What the wheel offers. The first row stands for no choice. */
  rows: readonly string[];
  chosen: number;
  onChoose: (row: number) => void;
  /** The sheet was closed. */
  onDone?: () => void;
  closesBeside?: boolean;
  /** Fetches missing rows when they are wanted, and goes on once they are there. */
  load?: (goOn: () => void) => void;
}

/** Asks for one of several things, on a wheel in a sheet. */
export function WheelChoice({label, prompt, rows, chosen, onChoose, onDone, closesBeside, load}: WheelChoiceProps) {
  const [isOpen, setOpen] = useState(false);
  const open = () => setOpen(true);
  const close = () => {
    setOpen(false);
    onDone?.();
  };
  return (
    <>
      <ChoiceLine
        label={label}
        text={(chosen > 0 && rows[chosen]) || prompt}
        isChosen={chosen > 0}
        onPress={() => (rows.length === 0 && load ? load(open) : open())}
      />
      <WheelSheet
        isOpen={isOpen}
        label={label}
        wheels={[{label, rows, index: chosen, onIndexChange: onChoose}]}
        onClose={close}
        closesBeside={closesBeside}
      />
    </>
  );
}
