/*
 * Gathers the moves behind the rows of a menu in one hook. Plain rows open their scene at once;
 * favourites, privacy and consents send a request first and navigate in the callback given to
 * `ask`. What a reply brings is read from the store inside that callback, not from a render.
 */
import {useStore} from 'react-redux';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {once, router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {deferred} from '@/platform/deferred';
import {useMerchantEntry} from '@/shared/entry/useMerchantEntry';
import {FavoriteActions} from '@/state/favorite';
import type {RootState} from '@/state/root';
import {TermandconditionActions} from '@/state/termandcondition';
import {useRequest} from '@/workflow/useRequest';

const {menu} = LocaleKeys.containers.me;
const {list, view} = SceneKeys.settings.manageTermconAndDataconsent;

/** Where the rows of the menu lead. Some ask the server first, and stay where they are when it refuses. */
export const useMeMoves = () => {
  const store = useStore<RootState>();
  // Favourites and terms each have a request of their own; the three terms rows share one.
  const favorites = useRequest();
  const registerMerchant = useMerchantEntry();
  const terms = useRequest(TermandconditionActions.termAndConditionClearSuccess);

  return {
    openSettings: () => router.open(SceneKeys.profileSettings.root, once),
    openContact: () => router.open(SceneKeys.contact.root, once),
    openFavorites: () =>
      favorites.ask(FavoriteActions.favoriteRequestList(), () =>
        deferred.afterAnimations(() => router.open(SceneKeys.favorite.root, once)),
      ),
    openBranches: () => router.open(SceneKeys.branch.root, once),
    registerMerchant,
    openPrivacy: () =>
      terms.ask(TermandconditionActions.termAndConditionAndDataConsentGetDetail('PRIVATE_CONSUMER'), () => {
        // Read only now, because the document arrives with the reply, after the render that made
        // this function. Without one the user stays on the menu.
        const document = store.getState().termandcondition.data_consent_detail;
        if (!document) return;
        const {title, groupName, version, isAccept, url, type} = document;
        // The scene takes the document's `title` as `label` and its `type` as `typed`; the other
        // fields keep their names.
        router.open(view, {label: title, groupName, version, isAccept, url, typed: type});
      }),
    // This row and the merchant one open the same scene; `isMerchant` and the title tell it which
    // list was asked for.
    openConsents: () =>
      terms.ask(TermandconditionActions.termAndConditionAndDataConsentGetList(), () =>
        router.open(list, {titleHearder: translate(menu.manageTermAndCon), isMerchant: false}),
      ),
    openMerchantConsents: () =>
      terms.ask(TermandconditionActions.termAndConditionAndDataConsentMerchantGetList(), () =>
        router.open(list, {titleHearder: translate(menu.manageTermAndConMerchant), isMerchant: true}),
      ),
  };
};
