/** What the whole client means by a missing value: 0, false and a blank text are present. */
export const isNull = (value: unknown): value is null | undefined => value === null || value === undefined;

export const isEmpty = (value: unknown): value is null | undefined | '' => isNull(value) || value === '';

export const isNotEmpty = <T>(value: T): value is Exclude<T, null | undefined | ''> => !isEmpty(value);

/** What a reply calls a list, as far as it is one: a list in pieces must not keep the rest of its page from being shown. */
export const listed = <T>(list: readonly T[] | null | undefined): T[] =>
  Array.isArray(list) ? list.filter(isNotEmpty) : [];
