import {LocaleKeys} from '@/i18n/localeKeys';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {RootState} from '@/state/root';

const {pea, mea} = LocaleKeys.containers.bill_pay;

/** The electricity authorities, which share their pages. */
export const authorities = {
  PEA: {
    scenes: SceneKeys.billPayment.pea,
    picture: 'icPea',
    name: pea.info.label.pea,
    payee: pea.info.label.pea1,
    /** The longest number of a customer. */
    digits: 12,
    /** In its QR codes more may follow the number. */
    cutsQR: false,
    /** The number that its scanner has read, until the form takes it. */
    scanned: ({billpayment}: RootState) => billpayment.action_pea && billpayment.input_customer_id_pea,
    /** How the page of the PIN tells a refusal that is not about the PIN. */
    alert: 'too',
  },
  MEA: {
    scenes: SceneKeys.billPayment.mea,
    picture: 'icMea',
    name: mea.info.label.mea,
    payee: mea.info.label.mea,
    digits: 9,
    cutsQR: true,
    scanned: ({billpayment}: RootState) => billpayment.action_mea && billpayment.input_customer_id_mea,
    alert: 'only',
  },
} as const;

export type Authority = keyof typeof authorities;
