import {useEffect} from 'react';
import {useSelector, useStore} from 'react-redux';
import {router} from '@/navigation/router';
import type {SceneProps} from '@/navigation/sceneProps';
import {channelPage} from '@/shared/entry/channelPage';
import {BillpaymentActions} from '@/state/billpayment';
import type {RootState} from '@/state/root';
import {AlertUtils} from '@/util/device/alertUtils';
import {listed} from '@/util/objectUtils';
import type {Failure} from '@/workflow/outcomes';
import {useRequest} from '@/workflow/useRequest';

type Channel = SceneProps['BillPaymentPEAMain'];

/** For a page that is of no use without them. */
const tellAndLeave = ({message}: Failure) => AlertUtils.alertWithoutCancel(message, router.back);

/**
 * The billers that the server lists. Whoever opens a page of theirs from the home page has asked for them; a page that
 * is opened by a notification asks by itself, where it has a use for them.
 */
export const useChannels = (areNeeded: boolean, tell?: typeof tellAndLeave) => {
  const {getState} = useStore<RootState>();
  const channels = useSelector((state: RootState) => state.billpayment.list_channel_billpay);
  const {ask} = useRequest(BillpaymentActions.BillpaymentClearSuccess, {fills: true});
  useEffect(() => {
    const areKnown = listed(getState().billpayment.list_channel_billpay).length > 0;
    if (!areNeeded || areKnown) return;
    ask(BillpaymentActions.billpaymentGetChannelListRequest(), undefined, tell);
  }, [ask, getState, areNeeded, tell]);
  return listed(channels);
};

/** Whether a biller takes payments now, and why not, as its page is told or finds out. Absent until it is known. */
export const useChannel = (code: string, given: Partial<Channel>): Partial<Channel> | undefined => {
  const isTold = given.is_active !== undefined;
  const channel = useChannels(!isTold, tellAndLeave).find(each => each.code === code);
  return isTold ? given : channel && channelPage(channel);
};
