/*
 * Takes a customer's number, asks the server for the bill and opens the infos page when that
 * succeeds. The number is typed, or comes through the store: `scan` opens the scanner,
 * `ElectricityScan` stores what it read, and the effect on `scanned` puts it in the field. The
 * text lives in the field itself and is reached through the `number` ref, so typing does not
 * render this component. The form stays disabled until `useChannel` tells that the biller is
 * active.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {controlName} from '@/components/controlNames';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {withCamera} from '@/navigation/cameraAccess';
import {router} from '@/navigation/router';
import type {SceneProps} from '@/navigation/sceneProps';
import {deferred} from '@/platform/deferred';
import {BalancePage} from '@/shared/payment/BalancePage';
import {FormPage} from '@/shared/payment/FormPage';
import {BillpaymentActions} from '@/state/billpayment';
import {s} from '@/theme/styles';
import {AlertUtils} from '@/util/device/alertUtils';
import {alertRefusal} from '@/workflow/alertRefusal';
import {useRequest} from '@/workflow/useRequest';
import {type Authority, authorities} from './authorities';
import {useChannel} from './useChannels';

const {error} = LocaleKeys.input.pea_account;

/**
 * Partial, since the page may be opened without knowing the state of the biller; `useChannel` then
 * finds it in the server's list.
 */
type ElectricityMainProps = Partial<SceneProps['BillPaymentPEAMain']> & {authority: Authority};

/** Asks for the number of an electricity customer, typed or read from a bill, and looks up what is owed. */
export function ElectricityMain({authority, ...given}: ElectricityMainProps) {
  const {scenes, picture, name, digits, scanned: scannedNumber} = authorities[authority];
  const dispatch = useDispatch();
  const scanned = useSelector(scannedNumber);
  const {ask} = useRequest(BillpaymentActions.BillpaymentClearSuccess);
  const channel = useChannel(authority, given);
  const isActive = channel?.is_active === true;
  // Undefined while the channel is still unknown, so the effect below neither focuses the field
  // nor sends the user back too early.
  const reason = isActive ? '' : channel?.warning_message;
  const number = useRef<ValidatorField>(null);
  /** What a code has told, which may be longer than what can be typed. */
  const told = useRef('');

  const show = (text: string) => {
    number.current?._onSetText(text);
    number.current?.hideError();
  };
  const refuse = (text: string) => {
    number.current?.showError(text);
    number.current?.focus();
  };
  const lookUp = () => {
    const customer = number.current?.value() ?? '';
    if (!customer) return refuse(translate(error.empty));
    // For PEA, with 12 digits, a scanned 1234567890120 has 13 and still passes, because it equals
    // what the code told. Once it is edited, the limit holds again.
    const isTooLong = customer.length > digits && customer !== told.current;
    // Takes the digits 0 to 9 alone; Thai digits, spaces and dashes are refused.
    if (!/^[0-9]+$/.test(customer) || isTooLong) return refuse(translate(error.regex));
    number.current?.hideError();
    const open = () => {
      // Empties the field before leaving, so that whoever comes back from the infos page starts
      // with a blank form.
      show('');
      router.open(scenes.infos);
    };
    ask(BillpaymentActions[`billpaymentRequestInquiry${authority}`](customer), open, failure =>
      alertRefusal(failure, () => show('')),
    );
  };
  const forgetScanned = () => dispatch(BillpaymentActions[`billpaymentInputClearCustomerId${authority}`]());
  const scan = () =>
    withCamera(() => {
      show('');
      // Drops an earlier scan from the store before the scanner opens, so that what arrives next
      // is a change that the effect on `scanned` can see.
      forgetScanned();
      deferred.afterAnimations(() => router.open(scenes.scan, {type: 'push-or-pop'}));
    });

  useEffect(() => {
    // Waits for the page's transition to end before the focus. What `afterAnimations` returns goes
    // to React as the cleanup of this effect.
    if (isActive) return deferred.afterAnimations(() => number.current?.focus());
    if (reason) AlertUtils.alertWithoutCancel(reason, router.back);
  }, [isActive, reason]);

  // An effect event, so that the effect below depends on `scanned` alone and does not run again
  // when `take` is made anew on a render.
  const take = useEffectEvent((text: string) => {
    // Must be kept as it was read, since `lookUp` compares the field with it to let a longer
    // number through.
    told.current = text;
    show(text);
    forgetScanned();
  });
  useEffect(() => {
    if (scanned) take(scanned);
  }, [scanned]);

  return (
    <BalancePage caption={translate(LocaleKeys.containers.loan.loan_repayment.label.balance)}>
      <FormPage button={translate(LocaleKeys.button.next1)} onSubmit={lookUp} disabled={!isActive}>
        <ValidatorTextInputLayout
          type="bill_pay"
          value={translate(name)}
          editable={false}
          rightImage={pictures[picture]}
          inputStyle={s.f5}
        />
        <ValidatorTextInputLayout
          ref={number}
          type="pea_account"
          floatLabel={false}
          maxLength={digits}
          rightImage={pictures.icBarcode}
          rightImageLabel={controlName('barcode')}
          clearnumber={scan}
          onSubmitEditing={lookUp}
        />
      </FormPage>
    </BalancePage>
  );
}
