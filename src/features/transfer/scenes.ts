import type {Screens} from '@/navigation/sceneTable';
import {pinScene, slipScene} from '@/shared/payment/movementScenes';

const wallet = async () => (await import('./movements')).movements.wallet;

export const screens = {
  transferInfos: async () => (await import('./TransferInfos')).TransferInfos,
  transferEwalletPin: pinScene(wallet),
  transferEwalletSlip: slipScene(wallet),
  payeWallet: async () => (await import('./TransferEwalletPage')).TransferEwalletPage,
} satisfies Screens;
