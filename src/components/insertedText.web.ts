export const insertedText = () => {
  const {event} = window;
  // While a word is composed, the event tells the whole of it with each key.
  if (!(event instanceof InputEvent) || event.inputType === 'insertCompositionText') return undefined;
  return event.data ?? '';
};
