export interface Phone {
  /** Dials the number, after a question of the system's own unless `ask` is false. What is no number is not dialled. */
  call(number: string, ask?: boolean): void;
}
