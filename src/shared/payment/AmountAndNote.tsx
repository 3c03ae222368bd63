import type {RefObject} from 'react';
import {
  type ValidatorField,
  ValidatorTextInputLayout,
  type ValidatorTextInputLayoutProps,
} from '@/components/ValidatorTextInputLayout';

interface AmountAndNoteProps extends Omit<ValidatorTextInputLayoutProps, 'ref' | 'type'> {
  amount: RefObject<ValidatorField | null>;
  note: RefObject<ValidatorField | null>;
}

/** What most forms that move money end with. All else that is given is for the field of the amount. */
export const AmountAndNote = ({amount, note, ...given}: AmountAndNoteProps) => (
  <>
    <ValidatorTextInputLayout
      ref={amount}
      type="amount"
      floatLabel={false}
      placeholder="0.00"
      getNextInput={() => note.current}
      {...given}
    />
    <ValidatorTextInputLayout ref={note} type="notes" floatLabel={false} />
  </>
);
