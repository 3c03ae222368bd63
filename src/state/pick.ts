/** A record of the named fields alone. */
export const pick = <T extends object, Name extends keyof T>(record: T, ...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, record[name]])) as Pick<T, Name>;
