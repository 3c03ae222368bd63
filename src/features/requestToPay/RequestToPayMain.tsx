import {useState} from 'react';
import {BankGradient} from '@/components/BankGradient';
import {GradientNavBar} from '@/components/GradientNavBar';
import {TabView} from '@/components/TabView';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import type {SceneProps} from '@/navigation/sceneProps';
import {keyboard} from '@/platform/keyboard';
import {RequestToPayList} from '@/shared/requests/RequestToPayList';
import {s} from '@/theme/styles';
import {CreateRequestToPay, emptyWish} from './CreateRequestToPay';

const {title, menu_new_rtp, menu_request} = LocaleKeys.containers.request_to_pay.main.label;

/** Asking others for money: the form, and beside it what has been asked for before. */
export function RequestToPayMain({tab}: SceneProps['requestToPayMain']) {
  const [index, setIndex] = useState(tab === 'made' ? 1 : 0);
  // Kept here, so that a look at the history costs nobody what they have entered.
  const [wish, setWish] = useState(emptyWish);
  const choose = (next: number) => {
    keyboard.dismiss();
    setIndex(next);
  };
  return (
    <BankGradient style={s.flx_i}>
      <GradientNavBar textTitle={translate(title)} />
      <TabView titles={[menu_new_rtp, menu_request].map(translate)} index={index} onIndexChange={choose}>
        {index === 0 ? <CreateRequestToPay wish={wish} onChange={setWish} /> : <RequestToPayList />}
      </TabView>
    </BankGradient>
  );
}
