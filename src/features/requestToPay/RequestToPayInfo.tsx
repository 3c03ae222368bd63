/*
 * Shows one request for money and starts its payment. The scene's params supply what is asked, the
 * store supplies the payer's own name and wallet. The button sends the checked sum to an inquiry,
 * whose success sets `confirming` and so hands over to `FormHost` with the `settlement` movement;
 * closing there leads back to this form.
 */
import {useRef, useState} from 'react';
import {useSelector} from 'react-redux';
import {FixedLine} from '@/components/FixedLine';
import {Text} from '@/components/Text';
import {labelOf, type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import type {SceneProps} from '@/navigation/sceneProps';
import {ownName} from '@/shared/account/ownName';
import {FormHost} from '@/shared/payment/FormHost';
import {FormPage} from '@/shared/payment/FormPage';
import {getWalletId} from '@/state/profile';
import {RequestToPayActions} from '@/state/requestToPay';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {displayText} from '@/util/displayText';
import {showAmount} from '@/util/money';
import {useRequest} from '@/workflow/useRequest';
import {settlement} from './movements';
import {readSum} from './readSum';

/** Pays a request. The payer may change the amount only where the requester allows it. */
export function RequestToPayInfo(request: SceneProps['info']) {
  const {transaction_id, payee_w, payee_n, total, note, editable, ref_no1, ref_no2} = request;
  const name = useSelector(ownName);
  const walletId = useSelector(getWalletId);
  const {ask} = useRequest(RequestToPayActions.requestToPayClearSuccess);
  const [confirming, setConfirming] = useState(false);
  // Undefined until the field reports a change, so an untouched form pays `total`. A cleared field
  // gives an empty string, which `??` lets through: it is judged as entered and doesn't fall back
  // to the total.
  const [typed, setTyped] = useState<string>();
  const amount = useRef<ValidatorField>(null);

  const pay = () => {
    // With a total of 500 and '350' typed, 350 is what gets checked. For zero or no amount
    // `readSum` marks the field itself and returns undefined, so nothing is sent.
    const sum = readSum(amount.current, typed ?? total);
    if (sum === undefined) return;
    // Confirming waits for the callback because the sheet of `settlement` takes its fee and total
    // from the store, where the inquiry's reply puts them.
    ask(RequestToPayActions.requestToPayTransactionInquiry(transaction_id, payee_w, sum, note), () =>
      setConfirming(true),
    );
  };

  return (
    <FormHost movement={settlement} confirming={confirming} onClose={() => setConfirming(false)}>
      <FormPage button={translate(LocaleKeys.button.payment)} onSubmit={pay}>
        <FixedLine label={labelOf('payer')} text={`${name}\n${walletId}`} />
        <FixedLine label={labelOf('payee_request')} text={`${displayText(payee_n)}\n${displayText(payee_w)}`} />
        <ValidatorTextInputLayout
          ref={amount}
          type="amount"
          value={showAmount(total)}
          editable={editable === true}
          onChangeText={setTyped}
          placeholder="0.00"
        />
        <FixedLine label={labelOf('notes')} text={displayText(note)} />
        {ref_no1 && <FixedLine text={`${displayText(ref_no1)}\n${displayText(ref_no2) || '-'}`} />}
        <Text style={[s.f6, s.mt2, {color: Colors.muted}]}>
          {translate(LocaleKeys.containers.request_to_pay.info.label.warning)}
        </Text>
      </FormPage>
    </FormHost>
  );
}
