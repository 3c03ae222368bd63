import {Paths} from '@/api/paths';
import {type LocaleKey, LocaleKeys} from '@/i18n/localeKeys';
import type {PictureName} from '@/img/pictures';
import {type SceneKey, SceneKeys} from '@/navigation/sceneKeys';

export interface Operator {
  title: LocaleKey;
  logo: PictureName;
  /** Behind the service that was touched last. */
  highlight: string;
  /** Path of its picture on the server, but for the language. */
  banner: string;
  /** By the server's name of the service: where it leads, and its own mark if it has one. */
  services: Partial<Record<string, {scene: SceneKey; logo?: PictureName}>>;
}

const {ais, dtac, true: trueMove} = SceneKeys.billPayment;
const texts = LocaleKeys.containers.bill_pay;

export const operators = {
  ais: {
    title: texts.ais.label.title,
    logo: 'icAis',
    highlight: '#95D600',
    banner: Paths.billpayment.ais.banner,
    services: {
      topups: {scene: ais.topup.account, logo: 'icAis123'},
      packages: {scene: ais.packageInternet.account},
      bills: {scene: ais.bill.account},
      internets: {scene: ais.fiber.account, logo: 'icAisFibre'},
    },
  },
  dtac: {
    title: texts.dtac.label.title,
    logo: 'icDtac',
    highlight: '#00A6EC',
    banner: Paths.billpayment.dtac.banner,
    services: {topups: {scene: dtac.topup.account}},
  },
  trueMove: {
    title: texts.true.label.title,
    logo: 'icTrue',
    highlight: '#ED2228',
    banner: Paths.billpayment.trueMove.banner,
    services: {
      topups: {scene: trueMove.topup.account},
      packages: {scene: trueMove.packageInternet.account},
    },
  },
} satisfies Record<string, Operator>;
