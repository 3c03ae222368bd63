import {LocaleKeys} from '@/i18n/localeKeys';
import {SceneKeys} from '@/navigation/sceneKeys';
import {meaBill, peaBill} from './movements';

const {pea, mea} = LocaleKeys.containers.bill_pay;

/** The electricity authorities, which share their pages. */
export const authorities = {
  PEA: {
    scenes: SceneKeys.billPayment.pea,
    movement: peaBill,
    picture: 'icPea',
    name: pea.info.label.pea,
    payee: pea.info.label.pea1,
    /** The longest number of a customer. */
    digits: 12,
    /** In its QR codes more may follow the number. */
    cutsQR: false,
  },
  MEA: {
    scenes: SceneKeys.billPayment.mea,
    movement: meaBill,
    picture: 'icMea',
    name: mea.info.label.mea,
    payee: mea.info.label.mea,
    digits: 9,
    cutsQR: true,
  },
} as const;

export type Authority = keyof typeof authorities;
