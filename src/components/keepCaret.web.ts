/** A browser moves the caret to the end whenever a field's text is set. */
export const keepCaret = (placeOf: (caret: number) => number) => {
  const field = document.activeElement;
  // Fields for e-mail addresses do not tell where their caret is.
  if (!(field instanceof HTMLInputElement) || field.selectionEnd === null) return;
  const place = placeOf(field.selectionEnd);
  // The text is set once the event has been handled.
  queueMicrotask(() => {
    if (field === document.activeElement) field.setSelectionRange(place, place);
  });
};
