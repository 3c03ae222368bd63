/**
 * How a field's text has changed: what still stands on both sides, and what was added between them. `inserted` is what
 * the platform says was put in; it is guessed where the platform doesn't tell.
 */
export const changeOf = (before: string, typed: string, inserted?: string) => {
  const shorter = Math.min(before.length, typed.length);
  let start = 0;
  while (start < shorter && before[start] === typed[start]) start += 1;
  let end = 0;
  while (end < shorter - start && before.at(-1 - end) === typed.at(-1 - end)) end += 1;
  const added = typed.slice(start, typed.length - end);
  const isLonger = start + end === before.length;
  const isKey = isLonger && added.length === 1 && (inserted ?? added).length === 1;
  return {
    head: typed.slice(0, start),
    added,
    tail: typed.slice(typed.length - end),
    /** Nothing of the text before is left, although some of it may stand in the new one as well. */
    isNew: inserted === undefined ? !isLonger && added !== '' : inserted === typed,
    /** One character more, as by a key. */
    isKey,
    /** As by a key, the delete key included. */
    isByKey: isKey || (!isLonger && added === ''),
    /** How many characters have gone and come. */
    size: before.length - start - end + added.length,
  };
};
