import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {translate} from '@/i18n/locale';
import {mapInputTypeLabel} from '@/i18n/localeKeys';
import {keyboard} from '@/platform/keyboard';
import {Colors} from '@/theme/colors';
import type {InputType} from '@/util/constants';
import {validate as firstError, type ValidatorRule} from '@/util/validation';
import {canBeCut, caretIn, excess, fieldEntry, inputKinds, plainValue} from './inputKinds';
import {insertedText} from './insertedText';
import {keepCaret} from './keepCaret';
import {TextInputLayout, type TextInputLayoutHandle, type TextInputLayoutProps} from './TextInputLayout';

/** What screens do with a field that they hold a reference to. */
export interface ValidatorField extends Omit<TextInputLayoutHandle, 'isHideError'> {
  /** Whether the value satisfies the kind's rules; the field shows what is wrong. May move on to the next field. */
  validate(value?: string, moveOn?: boolean): boolean;
  /** Whether more was pasted than an entry of the kind can have. The field then shows that it is invalid. */
  isTooLong(): boolean;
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
  const {disabled = false, renderOverlapInput, onSubmitEditing, onBlur} = props;
  const [kind] = useState(inputKinds[type]);
  const [enter, setEnter] = useState(() => fieldEntry(kind));
  const {maxLength = kind.input?.maxLength} = props;
  const frame = useRef<TextInputLayoutHandle>(null);

  const [text, setText] = useState(() =>
    formatValue === undefined ? (value ?? '') : enter(formatValue, '', formatValue, maxLength),
  );
  // Screens ask for the text right after they have set it, before it is drawn.
  const shown = useRef(text);
  const show = (next: string) => {
    shown.current = next;
    setText(next);
  };

  const cleanValue = (given = shown.current) => plainValue(kind, given);
  const check = (given: string) => {
    const error = firstError(rules ?? kind.rules ?? [], given);
    if (error === undefined) frame.current?.hideError();
    else frame.current?.showError(error && translate(error));
    return error === undefined;
  };
  const validate = (given = cleanValue(), moveOn = false) => {
    if (!check(given)) {
      frame.current?.focus();
      return false;
    }
    const next = moveOn && getNextInput?.();
    if (next) next.focus();
    // A keyboard on the screen covers the page. On any other, the next key may be Enter.
    else if (moveOn && keyboard.isOnScreen()) frame.current?.blur();
    return true;
  };
  /** What was wrong may be mended now. */
  const checkAgain = () => {
    if (frame.current?.isHideError() === false) check(cleanValue());
  };
  const put = (typed: string, inserted?: string) => {
    const next = enter(typed, shown.current, inserted, maxLength);
    show(next);
    onSetValue?.(next);
    return next;
  };
  const change = (typed: string) => {
    if (disabled) return;
    const next = put(typed, insertedText());
    if (next !== typed) keepCaret(caret => caretIn(kind, next, typed, caret));
    if (next !== '' && (excess(kind, next) >= 0 || renderOverlapInput)) {
      const isValid = validate(cleanValue(), true);
      onChangError?.(isValid);
    } else checkAgain();
    onChangeText?.(type === 'amount' && typed === '000' ? '0' : next);
  };

  useImperativeHandle(ref, () => ({
    validate,
    isTooLong: () => excess(kind, shown.current, maxLength) > 0 && !validate(),
    cleanValue,
    value: () => shown.current,
    setValue: text => {
      const next = put(text, text);
      checkAgain();
      return next;
    },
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
      maxLength={canBeCut(kind) ? maxLength : undefined}
      ref={frame}
      value={text}
      onChangeText={change}
      onBlur={event => {
        // Whoever comes back goes on from what is shown, not from the keys that have led to it.
        setEnter(() => fieldEntry(kind));
        onBlur?.(event);
      }}
      onSubmitEditing={() => (onSubmitEditing ? onSubmitEditing() : validate(cleanValue(), true))}
    />
  );
}
