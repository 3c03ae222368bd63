import type {SceneKey} from '@/navigation/sceneKeys';
import type {pinTexts} from '@/shared/pin/pinTexts';
import type {Refusal} from '@/shared/pin/usePINRequest';
import type {ConfirmDetail} from '@/slips/confirmRows';
import type {SlipScreenProps} from '@/slips/SlipScreen';
import type {Action} from '@/state/defineSlice';
import type {RootState} from '@/state/root';

/** The last page of a movement. */
export interface Receipt {
  scene: SceneKey;
  /** What it shows, from what the store held when the money had moved. */
  show: (state: RootState) => SlipScreenProps;
}

/**
 * What sets one movement of money apart from the others. All take the same road: the server is asked about the payee,
 * the user checks what is about to happen, the PIN sets it going, and a receipt ends it.
 *
 * `Given` is what the scene of the PIN is opened with, where the store alone does not say what to pay.
 */
export interface Movement<Given extends object = object> {
  /** What the user checks on the sheet, as the inquiry has told it. Missing where a page of its own shows that. */
  sheet?: (state: RootState, given: Given) => ConfirmDetail;
  /** Missing where a one-time password was asked for before: then the button of the sheet pays. */
  pin?: {
    scene: SceneKey;
    /** "wallet" when missing. */
    texts?: keyof typeof pinTexts;
  };
  pay: {
    /** The request that moves the money: one for each PIN, and none by itself. */
    request: (pin: string, state: RootState, given: Given) => Action;
    /** What its worker finds in the store. */
    prepare?: (pin: string, state: RootState, given: Given) => readonly Action[];
    /** Empties the result that an earlier request has left in the slice of `request`. */
    clear: () => Action;
    /** Refusals that do more than stand under the digits. The first that fits counts. */
    refusals?: readonly Refusal[];
  };
  /** Where the state decides between several, a function of it. */
  slip: Receipt | ((state: RootState) => Receipt);
}

export const receiptOf = ({slip}: Pick<Movement, 'slip'>, state: RootState) =>
  typeof slip === 'function' ? slip(state) : slip;
