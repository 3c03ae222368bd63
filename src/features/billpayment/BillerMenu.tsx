/*
 * Draws the menu of billers: a fixed tile for loans, then rows for utilities and phone operators.
 * On opening it asks for the activation unless the store already has one. Until that is truthy,
 * the two rows show tiles that can't be pressed. After that the channels decide which billers
 * appear, and a tap opens the biller's page with the data of its channel.
 */
import {useEffect, useEffectEvent} from 'react';
import {ScrollView} from 'react-native';
import {useSelector} from 'react-redux';
import {controlName} from '@/components/controlNames';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {once, router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {channelPage} from '@/shared/entry/channelPage';
import {BillpaymentActions} from '@/state/billpayment';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {useRequest} from '@/workflow/useRequest';
import {BillerRow, BillerTile} from './BillerTile';
import {useChannels} from './useChannels';

const {billPayment} = SceneKeys;
/**
 * `true` is a reserved word and can't name a variable, so it is renamed.
 */
const {menu, mobile_bill, pea, mea, ais, dtac, true: trueMove} = LocaleKeys.containers.bill_pay;

/** The billers that the client has pages for, by their codes. A name may have a second line. */
const utilities = [
  {
    code: 'PEA',
    picture: 'icPea',
    name: [pea.info.label.little_pea, pea.info.label.little_pea1],
    scene: billPayment.pea.main,
  },
  {
    code: 'MEA',
    picture: 'icMea',
    name: [mea.info.label.little_mea, mea.info.label.little_mea1],
    scene: billPayment.mea.main,
  },
] as const;
/**
 * Before activation these are all drawn in this order, with the first line of their names.
 * Afterwards the list only supplies picture, name and scene for the channels that match by code.
 */
const operators = [
  {code: 'AIS', picture: 'icAis', name: [ais.label.title], scene: billPayment.ais.main},
  {code: 'DTAC', picture: 'icDtac', name: [dtac.label.title], scene: billPayment.dtac.main},
  {code: 'TRUE', picture: 'icTrue', name: [trueMove.label.title], scene: billPayment.true.main},
] as const;

/** Whose bills can be paid, as the server lists them. A biller that rests is opened too: its page says why. */
export function BillerMenu() {
  // Undefined alone leads to a request. Another falsy value counts as an answer: nothing is asked,
  // and the tiles stay without a press.
  const activation = useSelector((state: RootState) => state.billpayment.activation_billpayment);
  const isActivated = Boolean(activation);
  const {ask} = useRequest(undefined, {fills: true});
  const begin = useEffectEvent(() => {
    if (activation === undefined) ask(BillpaymentActions.billpaymentGetActivationRequest());
  });
  // Runs on mount only, so an activation that is cleared while the menu stays open is not asked
  // for again.
  useEffect(() => begin(), []);
  // Hooks must run at every render, so the activation is passed in and not used to skip the call.
  const channels = useChannels(isActivated);

  // The channels lead and the billers are looked up, so the order is that of the channels, and a
  // code without a page here drops out. Channels MEA, XYZ, PEA give the utilities a tile for MEA
  // and then one for PEA.
  const offered = (billers: typeof utilities | typeof operators) =>
    channels.flatMap(channel =>
      billers
        .filter(({code}) => code === channel.code)
        .map(({code, picture, name, scene}) => {
          // `once` is spread last, so it wins over a field of the same name from `channelPage`.
          const open = () => router.open(scene, {...channelPage(channel), ...once});
          return <BillerTile key={code} picture={picture} lines={name.map(translate)} onPress={open} />;
        }),
    );

  // The loan tile stands outside the activation and can be pressed from the start.
  return (
    <ScrollView style={[s.flx_i, s.bg_white]} contentContainerStyle={s.pb3}>
      <BillerRow title={translate(menu.pay_loan_zendra)}>
        <BillerTile
          picture="iconBravik"
          name={translate(menu.pay_loan_zendra)}
          onPress={() => router.open(billPayment.billPayBravikMain, once)}
        />
      </BillerRow>
      <BillerRow title={translate(menu.pay_utility)}>
        {isActivated && offered(utilities)}
        {!isActivated && <BillerTile picture="icMea" name={translate(mea.info.label.mea1)} />}
        {!isActivated && <BillerTile picture="icWaterworks" name={controlName('waterworks')} />}
      </BillerRow>
      <BillerRow title={translate(mobile_bill.label.menu_select)}>
        {isActivated
          ? offered(operators)
          : operators.map(({code, picture, name}) => (
              <BillerTile key={code} picture={picture} name={translate(name[0])} />
            ))}
      </BillerRow>
    </ScrollView>
  );
}
