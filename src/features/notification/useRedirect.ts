import {useDispatch} from 'react-redux';
import {once, openScene, router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {deferred} from '@/platform/deferred';
import {links} from '@/platform/links';
import {useLoanEntry} from '@/shared/entry/useLoanEntry';
import {useMerchantEntry} from '@/shared/entry/useMerchantEntry';
import {useScanEntry} from '@/shared/entry/useScanEntry';
import {NOTI_ACTIONS, NotificationScreenMapType, NotificationScreenMaster} from '@/slips/transactionKinds';
import {BillpaymentActions} from '@/state/billpayment';
import {NotificationActions, type NotificationMessage} from '@/state/noti';
import {groups} from './groups';

const codes = NotificationScreenMapType;

/** Pages that need nothing else. */
const pages = [
  codes.TRANSFER_INFOS,
  codes.BILL_PAY_MEA,
  codes.BILL_PAY_PEA,
  codes.MY_QR,
  codes.INPUT_AMOUNT,
  codes.REQUEST_TO_PAY,
] as const;

/** What a message says about where it leads. */
export type Pressed = Pick<
  NotificationMessage,
  'id' | 'notificationType' | 'notificationGroup' | 'redirectType' | 'redirectUri'
>;

/**
 * Takes the user to what a pressed message is about, and marks it as read. The places that wait for the server to know
 * of the mark are the worker's, `updateNotificationIsRead`. Only the places named there and here are opened: whatever
 * else a message names leads nowhere.
 */
export const useRedirect = () => {
  const dispatch = useDispatch();
  const openLoan = useLoanEntry();
  const scan = useScanEntry();
  const registerMerchant = useMerchantEntry();

  const openInClient = (code: string) => {
    const page = pages.find(each => each === code);
    if (page) openScene(NotificationScreenMaster[page], once);
    else if (code === codes.TRANSFER_SCAN) void scan();
    else if (code === codes.BILL_PAY) dispatch(BillpaymentActions.billpaymentGetChannelListRequest());
    else if (code === codes.LOAN) openLoan('notification');
    else if (code === codes.MERCHANT_REGISTER) registerMerchant();
    else if (code === codes.HISTORY) {
      dispatch(NotificationActions.notificationActions(NOTI_ACTIONS.MENU_LIST_HOME_HISTORY_WAIT));
      router.open(SceneKeys.main, once);
      router.open(SceneKeys.history.root, once);
    }
  };

  return ({id, notificationType, notificationGroup, redirectType, redirectUri}: Pressed) => {
    if (notificationType === 'BINDING_LOAN') openLoan('notification');
    const group = groups.find(({name}) => name === notificationGroup);
    if (!group) return;

    const asksForMoney = group.name === 'TRANSACTION' && notificationType === 'REQUEST_TO_PAY';
    dispatch(group.markRead(id, redirectType, asksForMoney ? codes.REQUEST_TO_PAY_WAIT_LIST : redirectUri));
    deferred.afterAnimations(() => {
      if (redirectType === 'URL') void links.open(redirectUri);
      else if (redirectType === 'IN_APP') openInClient(redirectUri);
    });
  };
};
