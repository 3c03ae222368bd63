/** What an operation answers: always these two fields, and its own beside them. */
export interface Reply {
  res_code: string;
  res_desc: string;
  [field: string]: unknown;
}

/** Ends an operation with a refusal; nothing may have changed before it is thrown. */
export class Refusal extends Error {
  constructor(
    readonly code: string,
    message: string,
    /** Missing where only a developer reads it. */
    readonly thai = message,
    readonly fields: object = {},
  ) {
    super(message);
  }
}
