/*
 * Builds a form field around the plain input, with label, line and error message, and lets a
 * parent steer it through a handle. The text belongs to the parent: it comes in as `value`, and
 * changes go out through the handlers passed on to the input. Focus, error and measured height are
 * kept here, and each drawing derives the colours, the label's place and the message from them. An
 * empty error string stands for no error and folds the message away.
 */
import {type ReactNode, type Ref, useId, useImperativeHandle, useRef, useState} from 'react';
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {Colors} from '@/theme/colors';
import {s, sizes} from '@/theme/styles';
import {Collapsible} from './Collapsible';
import {FloatingLabel} from './FloatingLabel';
import {labelRoom, usualHeight} from './fieldRoom';
import {Text} from './Text';
import {TextInput, type TextInputHandle, type TextInputProps} from './TextInput';
import {Underline} from './Underline';

export interface TextInputLayoutHandle {
  focus(): void;
  blur(): void;
  isFocused(): boolean;
  /**
   * True while no message is kept; `showError('')` leaves it true as well.
   */
  isHideError(): boolean;
  showError(error: string): void;
  hideError(): void;
  clearNumber(): void;
}

export interface TextInputLayoutProps extends Omit<TextInputProps, 'ref' | 'style'> {
  ref?: Ref<TextInputLayoutHandle>;
  label?: string;
  labelColor?: string;
  /** The label's colour while the field has the focus. */
  highlightColor?: string;
  labelStyle?: StyleProp<TextStyle>;
  /** The label stays up, also over an empty field. */
  floatLabel?: boolean;
  /** False: neither a label nor the room for it. */
  enableFloatingLabel?: boolean;
  showMark?: boolean;
  markText?: string;
  textColor?: string;
  textFocusColor?: string;
  textBlurColor?: string;
  inputStyle?: StyleProp<TextStyle>;
  /** Style of the whole field. */
  style?: StyleProp<ViewStyle>;
  /** Height of the input; its natural one when 0. */
  height?: number;
  /** The input grows with its content. */
  autoGrow?: boolean;
  /** Milliseconds that the label takes to move. */
  duration?: number;
  /**
   * False makes the handle's `focus` do nothing and keeps the unfocused look, even when a tap puts
   * the cursor into the input.
   */
  focusable?: boolean;
  disabled?: boolean;
  /**
   * False makes both `showError` and `hideError` do nothing, so the error stays as it is.
   */
  enableError?: boolean;
  /** Drawn after the input. */
  renderOverlapInput?: () => ReactNode;
}

/** An input in its frame: the label above, a line below, and under it a message when something is wrong. */
export function TextInputLayout({
  ref,
  label = '',
  labelColor = Colors.text.label,
  highlightColor = Colors.text.highlight,
  labelStyle,
  floatLabel = true,
  enableFloatingLabel = true,
  showMark,
  markText,
  textColor = Colors.text.normal,
  textFocusColor,
  textBlurColor,
  inputStyle,
  style,
  containerStyle,
  height = 0,
  autoGrow = false,
  duration,
  focusable = true,
  disabled = false,
  enableError = true,
  renderOverlapInput,
  value = '',
  onFocus,
  onBlur,
  onContentSizeChange,
  ...input
}: TextInputLayoutProps) {
  const field = useRef<TextInputHandle>(null);
  const [isFocused, setFocused] = useState(false);
  const [error, setError] = useState('');
  // Ties the message to the input, so that screen readers can read it with the field while there
  // is an error.
  const errorId = useId();
  const [grown, setGrown] = useState(0);

  // Without a dependency list the handle is renewed with each drawing, and its questions are
  // answered from the state last drawn. Right after `showError('x')` on a field without an error,
  // `isHideError()` still gives true until the redraw.
  useImperativeHandle(ref, () => ({
    focus: () => focusable && field.current?.focus(),
    blur: () => field.current?.blur(),
    isFocused: () => isFocused,
    isHideError: () => error === '',
    showError: text => enableError && setError(text),
    hideError: () => enableError && setError(''),
    // Runs the `clearnumber` passed in; the text itself isn't touched here.
    clearNumber: () => input.clearnumber?.(),
  }));

  // Either way the input is read-only and loses its line. The colour differs: `disabled` keeps the
  // one chosen below, while `editable={false}` alone mutes the text, even over `inputStyle`.
  const isFixed = disabled || input.editable === false;
  const color = (isFocused ? textFocusColor : textBlurColor) ?? textColor;
  // Before the first measurement `grown` is 0 and `height` counts. With `autoGrow`, a `height` of
  // 50 and content of 72, the input becomes 72 high; a result of 0 sets no height at all.
  const inputHeight = (autoGrow && grown) || height;
  // With `floatLabel` false the label comes down only over an empty field without focus.
  const labelIsUp = floatLabel || isFocused || value !== '';
  return (
    <View style={[enableFloatingLabel && {paddingTop: labelRoom()}, style, containerStyle]}>
      <TextInput
        autoCorrect={false}
        {...input}
        // A label that is not up stands in its place.
        placeholder={labelIsUp || !enableFloatingLabel ? input.placeholder : undefined}
        ref={field}
        aria-label={label || undefined}
        aria-invalid={error !== '' || undefined}
        aria-describedby={error ? errorId : undefined}
        value={value}
        editable={!isFixed}
        style={[
          {color, minHeight: usualHeight()},
          inputHeight > 0 && {height: inputHeight},
          input.multiline && {textAlignVertical: 'top', paddingTop: 12},
          inputStyle,
          isFixed && !disabled && {color: Colors.muted},
        ]}
        onFocus={event => {
          if (focusable) setFocused(true);
          onFocus?.(event);
        }}
        onBlur={event => {
          setFocused(false);
          onBlur?.(event);
        }}
        onContentSizeChange={event => {
          // Without `autoGrow` the size isn't stored, which spares a redraw whenever the content
          // changes its height.
          if (autoGrow) setGrown(event.nativeEvent.contentSize.height);
          onContentSizeChange?.(event);
        }}
      />
      {renderOverlapInput?.()}
      {enableFloatingLabel && (
        <FloatingLabel
          label={label}
          floats={labelIsUp}
          small={isFocused || value !== ''}
          color={isFocused ? highlightColor : labelColor}
          isError={error !== ''}
          showMark={showMark}
          markText={markText}
          style={labelStyle}
          duration={duration}
        />
      )}
      <Underline isFocused={isFocused} isError={error !== ''} isFixed={isFixed} />
      <Collapsible collapsed={error === ''} style={{minHeight: 1.25 * sizes.h1}}>
        <Text id={errorId} role="alert" style={[s.f6, {color: Colors.primaryRed}]}>
          {error}
        </Text>
      </Collapsible>
    </View>
  );
}
