/** A second tap begins up to 350 ms after the first, which may have brought something to the front at once. */
export const SECOND_TAP = 400;

export interface SecondTaps {
  /** Something has come to the front: taps that begin within the next moment are not meant for it. */
  ignore(): void;
  /** What a control does when pressed, but not by such a tap. */
  guard(press?: () => void): (() => void) | undefined;
}
