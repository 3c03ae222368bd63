import {useLayoutEffect, useState} from 'react';
import {View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {FavoriteTypeMaster} from '@/api/transactionKinds';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {deferred} from '@/platform/deferred';
import type {Action} from '@/state/defineSlice';
import {FavoriteActions} from '@/state/favorite';
import type {RootState} from '@/state/root';
import {SlipActions} from '@/state/slip';
import {s} from '@/theme/styles';
import {AlertUtils} from '@/util/device/alertUtils';
import {useRequest} from '@/workflow/useRequest';
import {type FavoriteNotice, FavoriteNoticePanel} from './FavoriteNoticePanel';
import {SlipPage} from './SlipPage';
import type {SlipDetail} from './slipDetail';
import {useBackFromReceipt} from './useBackFromReceipt';

/** What is sent when the user ticks "Add to Favorite", and what is shown once it is saved. */
export interface SlipFavorite {
  favorite_wallet: string;
  favorite_name: string;
  /** The user's own wallet. */
  wallet_id: string;
  favorite_type: (typeof FavoriteTypeMaster)[keyof typeof FavoriteTypeMaster];
  /** Nothing is shown when absent. */
  notice?: FavoriteNotice;
}

export interface SlipScreenProps {
  /** The record of the movement. */
  slip: SlipDetail;
  /** Without it the receipt has no box "Add to Favorite". */
  favorite?: SlipFavorite;
  /** Empties what the movement left in the store, when the user goes on by the button. */
  clear: readonly Action[];
  /** The same for the back key; as `clear` when absent. */
  clearOnBack?: readonly Action[];
  /** Where both lead: the main screen, or that of the loans. */
  next?: keyof typeof exits;
  /** Offers the button from the start. Otherwise it comes once the receipt's picture is saved, or could not be. */
  leaveAtOnce?: boolean;
}

const exits = {
  main: {scene: SceneKeys.main, text: LocaleKeys.components.slip.button.bottom},
  loan: {scene: SceneKeys.loan.root, text: LocaleKeys.components.slip.button.goto_loan_main},
} as const;

/**
 * The end of every movement of money: its receipt, which saves itself to the photo album, and the way on.
 *
 *     <SlipScreen
 *       slip={{type: TransactionSubTypeId.CASH_OUT_WALLET, ...slipHead(transfer), total: ..., ...}}
 *       favorite={{favorite_wallet: payee_wallet, ..., notice: {texts: 'wallet', number: formatWalletID(payee_wallet)}}}
 *       clear={[TransferActions.transferClear()]}
 *     />
 */
export function SlipScreen({slip, favorite, clear, clearOnBack = clear, next = 'main', leaveAtOnce}: SlipScreenProps) {
  const dispatch = useDispatch();
  const pictureHandled = useSelector((state: RootState) => state.slip.saveSlip);
  const {ask} = useRequest(FavoriteActions.favoriteClearSuccess, {stay: true});
  const [saved, setSaved] = useState(false);
  // Its place in the store is emptied before the page has gone.
  const [record] = useState(slip);

  const leave = (actions: readonly Action[]) => {
    for (const action of actions) dispatch(action);
    deferred.afterAnimations(() => router.open(exits[next].scene, {type: 'reset'}));
  };

  // The slip before this one may have been left without the button, which must not show before this one's picture.
  useLayoutEffect(() => {
    dispatch(SlipActions.saveSlipClear());
  }, [dispatch]);

  useBackFromReceipt(() => leave(clearOnBack));

  const addFavorite = ({favorite_wallet, favorite_name, wallet_id, favorite_type}: SlipFavorite, untick: () => void) =>
    ask(
      FavoriteActions.favoriteAdd(favorite_wallet, favorite_name, wallet_id, String(favorite_type.id)),
      () => setSaved(true),
      ({message}) => {
        untick();
        AlertUtils.alertWithoutCancel(message);
      },
    );

  return (
    <View style={[s.flx_i, s.bg_gray]}>
      <SlipPage {...record} onClickSaveImage={favorite && (untick => addFavorite(favorite, untick))} />
      {(leaveAtOnce || pictureHandled) && (
        <BottomGradientButton
          text={translate(exits[next].text)}
          onPress={() => leave([...clear, SlipActions.saveSlipClear()])}
          style={[s.mh3, s.mt2, s.mb3]}
        />
      )}
      {favorite?.notice && (
        <FavoriteNoticePanel
          {...favorite.notice}
          isOpen={saved}
          name={favorite.favorite_name}
          onClose={() => setSaved(false)}
        />
      )}
    </View>
  );
}
