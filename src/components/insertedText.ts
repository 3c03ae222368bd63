/** What the last change has put into a field, by a key or a paste. Phones don't tell: they leave it to be guessed. */
export const insertedText = (): string | undefined => undefined;
