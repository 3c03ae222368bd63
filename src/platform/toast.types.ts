export interface Toast {
  /** Shows a short text that goes away by itself. */
  short(text: string): void;
}
