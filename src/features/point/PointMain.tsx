/*
 * Holds the two point tabs and loads the data for both with a single request. It asks on opening
 * only if the store has neither campaigns nor history; after that, a refresh or a new try asks
 * again. A failure replaces the page when there is nothing to show, and is an alert otherwise.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {useSelector} from 'react-redux';
import {BankGradient} from '@/components/BankGradient';
import {GradientNavBar} from '@/components/GradientNavBar';
import {NotLoaded} from '@/components/NotLoaded';
import {TabView} from '@/components/TabView';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {RedeemActions} from '@/state/redeem';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {AlertUtils} from '@/util/device/alertUtils';
import {useRequest} from '@/workflow/useRequest';
import {PointHistory} from './PointHistory';
import {PointList} from './PointList';

const {title, list, history} = LocaleKeys.containers.point.main.label;
const redeemTab = {
  title: list,
  Page: PointList,
  emptyText: LocaleKeys.containers.request_to_pay.request_to_pay_list.label.no_list,
};
const historyTab = {
  title: history,
  Page: PointHistory,
  emptyText: LocaleKeys.containers.merchant.main.label.no_history,
};
const tabs = [redeemTab, historyTab];

/** The user's points: what they can be redeemed for, and what has become of them. */
export function PointMain() {
  // One filled list is enough: no campaigns and 3 movements make 3, so the page counts as filled.
  const isEmpty = useSelector(({redeem}: RootState) => redeem.list_campaign.length + redeem.history_point.length === 0);
  const {outcome, ask} = useRequest(RedeemActions.redeemClearSuccess, {fills: true});
  const [index, setIndex] = useState(0);
  const load = () =>
    ask(RedeemActions.redeemPointGetCampaignAndHistory(), undefined, ({message}) => {
      // An empty page has room to say it.
      if (!isEmpty) AlertUtils.alertWithoutCancel(message);
    });
  // Sees the current isEmpty and load although the effect runs just on mount. `void` keeps the
  // result from React, which expects an effect to return a cleanup function or nothing.
  const begin = useEffectEvent(() => isEmpty && load());
  useEffect(() => void begin(), []);

  const {Page, emptyText} = tabs[index] ?? redeemTab;
  // Until the first answer the list gets no empty text, so it does not claim that there is nothing
  // while the request still runs.
  const isLoaded = !isEmpty || outcome.kind === 'done';
  return (
    <BankGradient style={s.flx_i}>
      <GradientNavBar textTitle={translate(title)} />
      <TabView titles={tabs.map(tab => translate(tab.title))} index={index} onIndexChange={setIndex} style={s.bg_gray}>
        {isEmpty && outcome.kind === 'failed' ? (
          <NotLoaded reason={outcome.message} onTryAgain={load} />
        ) : (
          <Page emptyText={isLoaded ? translate(emptyText) : ''} onRefresh={load} />
        )}
      </TabView>
    </BankGradient>
  );
}
