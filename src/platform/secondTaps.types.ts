export interface SecondTaps {
  /** Something has come to the front: the second tap on what has brought it is not meant for it. */
  ignore(): void;
  /** What a control does when pressed, but not by such a tap. */
  guard(press?: () => void): (() => void) | undefined;
}
