import type {LocaleKey} from '@/i18n/localeKeys';
import type {SceneKey} from '@/navigation/sceneKeys';
import type {ConfirmDetail} from '@/slips/confirmRows';
import type {SlipScreenProps} from '@/slips/SlipScreen';
import type {Action} from '@/state/defineSlice';
import type {RootState} from '@/state/root';

/**
 * What sets one movement of money apart from the others. All take the same road: a form asks the server about the
 * payee, a sheet shows what is about to happen, the PIN sets it going, and a receipt ends it.
 */
export interface Movement {
  /** What the user checks on the sheet, as the inquiry has told it. */
  sheet: (state: RootState) => ConfirmDetail;
  pin: {
    scene: SceneKey;
    /** The request that moves the money: one for each PIN, and none by itself. */
    pay: (pin: string, state: RootState) => Action;
    /** Empties the result that an earlier request has left in the slice of `pay`. */
    clear: () => Action;
    /** Refusals that end the attempt: an alert tells the text, or else the server's, and leads back to the form. */
    endings?: readonly {codes: (code: string | undefined) => boolean; text?: LocaleKey}[];
  };
  slip: {
    scene: SceneKey;
    /** The receipt, from what the store held when the money had moved. */
    show: (state: RootState) => SlipScreenProps;
  };
}
