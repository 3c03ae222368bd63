import {useEffect} from 'react';
import {useSelector, useStore} from 'react-redux';
import {router} from '@/navigation/router';
import type {SceneProps} from '@/navigation/sceneProps';
import {channelPage} from '@/shared/entry/channelPage';
import {BillpaymentActions} from '@/state/billpayment';
import type {RootState} from '@/state/root';
import {AlertUtils} from '@/util/device/alertUtils';
import {listed} from '@/util/objectUtils';
import {useRequest} from '@/workflow/useRequest';

type Channel = SceneProps['BillPaymentPEAMain'];

/**
 * Whether a biller takes payments now, and why not. The menu tells that when it opens the biller's page; a page that is
 * opened by a notification asks for it. Absent until it is known.
 */
export const useChannel = (code: string, given: Partial<Channel>): Partial<Channel> | undefined => {
  const {getState} = useStore<RootState>();
  const channels = useSelector((state: RootState) => state.billpayment.list_channel_billpay);
  const {ask} = useRequest(BillpaymentActions.BillpaymentClearSuccess, {fills: true});
  const isTold = given.is_active !== undefined;
  useEffect(() => {
    const isKnown = listed(getState().billpayment.list_channel_billpay).length > 0;
    if (isTold || isKnown) return;
    ask(BillpaymentActions.billpaymentGetChannelListRequest(), undefined, ({message}) =>
      AlertUtils.alertWithoutCancel(message, router.back),
    );
  }, [ask, getState, isTold]);

  if (isTold) return given;
  const channel = listed(channels).find(each => each.code === code);
  return channel && channelPage(channel);
};
