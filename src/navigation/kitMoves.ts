/*
 * Binds the moves that shared controls ask for to the router and NavActions, so that those
 * controls need not import either.
 */
import type {Moves} from '@/components/moves';
import {getGlobalStore} from '@/state/globalStore';
import {NavActions} from './NavActions';
import {router} from './router';
import {SceneKeys} from './sceneKeys';

/** The moves of controls that know no scenes. */
export const kitMoves: Moves = {
  pop: NavActions.pop,
  popMain: NavActions.popMain,
  backToCashCardRoot: NavActions.backToCashCardRoot,
  loginButton: NavActions.loginButton,
  addFavorite: NavActions.addFavorite,
  openForgotPin: () => router.open(SceneKeys.forgotPIN.main),
  openRegisterDone: () => router.open(SceneKeys.register.registerInfoSuccess),
  // Returns to the details if they are open already, closing what lies above them, instead of
  // stacking a second page.
  openShopDetails: () => router.open(SceneKeys.shop.details, {type: 'push-or-pop'}),
  resetToLoginPin: () => router.open(SceneKeys.loginPin, {type: 'reset'}),
  isHeld: router.isHeld,
  // Reads the routes at each call, so the answer follows the store.
  canLogout: () => NavActions.canLogout(getGlobalStore().getState().routes),
};
