import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {translate} from '@/i18n/locale';
import {mapInputTypeLabel} from '@/i18n/localeKeys';
import {Colors} from '@/theme/colors';
import type {InputType} from '@/util/constants';
import {validate as firstError, type ValidatorRule} from '@/util/validation';
import {caretIn, inputKinds, plainValue, shownText} from './inputKinds';
import {keepCaret} from './keepCaret';
import {TextInputLayout, type TextInputLayoutHandle, type TextInputLayoutProps} from './TextInputLayout';

/** What screens do with a field that they hold a reference to. */
export interface ValidatorField extends Omit<TextInputLayoutHandle, 'isHideError'> {
  /** Whether the value satisfies the kind's rules; the field shows what is wrong. May move on to the next field. */
  validate(value?: string, moveOn?: boolean): boolean;
  /** The plain value, as requests carry it. */
  cleanValue(text?: string): string;
  /** The shown text. */
  value(): string;
  /** Puts a text in as if it were typed, and gives what is shown then. */
  setValue(text: string): string;
  /** Shows exactly this text. */
  _onSetText(text: string): void;
}

export interface ValidatorTextInputLayoutProps extends Omit<TextInputLayoutProps, 'ref' | 'onSubmitEditing'> {
  ref?: Ref<ValidatorField>;
  type: InputType;
  /** What an entry must satisfy on this page, in place of the kind's own rules. */
  rules?: readonly ValidatorRule[];
  /** Text to begin with, formatted by the field. */
  formatValue?: string;
  /** Text to begin with, shown as it is. */
  value?: string;
  /** The field that takes the focus after this one. */
  getNextInput?: () => ValidatorField | null | undefined;
  onChangError?: (isValid: boolean) => void;
  onSetValue?: (text: string) => void;
  /** In place of the field's own check when the return key is pressed. */
  onSubmitEditing?: () => void;
}

/** Two kinds, which no form uses, have no label in the text tables. */
export const labelOf = (type: InputType) =>
  type === 'electricity' || type === 'workProvince' ? '' : translate(mapInputTypeLabel(type));

/** A field that sets itself up by the kind of value it takes, and tests what is entered. */
export function ValidatorTextInputLayout(props: ValidatorTextInputLayoutProps) {
  const {ref, type, formatValue, value, getNextInput, onChangError, onSetValue, onChangeText, rules, ...rest} = props;
  const {disabled = false, renderOverlapInput, onSubmitEditing} = props;
  const [kind] = useState(inputKinds[type]);
  const {maxLength = kind.input?.maxLength} = props;
  const frame = useRef<TextInputLayoutHandle>(null);

  const [text, setText] = useState(() => (formatValue === undefined ? (value ?? '') : shownText(kind, formatValue)));
  // Screens ask for the text right after they have set it, before it is drawn.
  const shown = useRef(text);
  const show = (next: string) => {
    shown.current = next;
    setText(next);
  };

  const cleanValue = (given = shown.current) => plainValue(kind, given);
  const validate = (given = cleanValue(), moveOn = false) => {
    const error = firstError(rules ?? kind.rules ?? [], given);
    if (error !== undefined) {
      frame.current?.focus();
      frame.current?.showError(error && translate(error));
      return false;
    }
    frame.current?.hideError();
    const next = moveOn && getNextInput?.();
    if (next) next.focus();
    else if (moveOn) frame.current?.blur();
    return true;
  };
  const setValue = (typed: string) => {
    const next = shownText(kind, typed, shown.current, maxLength);
    show(next);
    onSetValue?.(next);
    return next;
  };
  const change = (typed: string) => {
    if (disabled) return;
    const next = setValue(typed);
    if (next !== typed) keepCaret(caret => caretIn(kind, next, typed, caret));
    const isFull = next.length === kind.input?.maxLength;
    if (next !== '' && (isFull || renderOverlapInput)) {
      const isValid = validate(cleanValue(), true);
      onChangError?.(isValid);
    }
    onChangeText?.(type === 'amount' && typed === '000' ? '0' : next);
  };

  useImperativeHandle(ref, () => ({
    validate,
    cleanValue,
    value: () => shown.current,
    setValue,
    _onSetText: show,
    focus: () => frame.current?.focus(),
    blur: () => frame.current?.blur(),
    isFocused: () => frame.current?.isFocused() ?? false,
    showError: error => frame.current?.showError(error),
    hideError: () => frame.current?.hideError(),
    clearNumber: () => frame.current?.clearNumber(),
  }));

  const color = disabled ? Colors.disable : undefined;
  return (
    <TextInputLayout
      labelColor={color}
      textColor={color ?? Colors.bravik}
      label={labelOf(type)}
      returnKeyType={getNextInput ? 'next' : 'done'}
      blurOnSubmit={false}
      {...kind.input}
      {...rest}
      // The platform would also count what is taken out.
      maxLength={kind.clean ? undefined : maxLength}
      ref={frame}
      value={text}
      onChangeText={change}
      onSubmitEditing={() => (onSubmitEditing ? onSubmitEditing() : validate(cleanValue(), true))}
    />
  );
}
