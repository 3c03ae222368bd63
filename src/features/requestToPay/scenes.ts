/*
 * Maps the scenes of money requests to loaders that import a page's module when it is called for.
 * The PIN and slip scenes are built from the two movements, so they have no component of their own
 * in this table.
 */
import type {Screens} from '@/navigation/sceneTable';
import {pinScene, slipScene} from '@/shared/payment/movementScenes';

const creation = async () => (await import('./movements')).creation;
const settlement = async () => (await import('./movements')).settlement;

export const screens = {
  requestToPayMain: async () => (await import('./RequestToPayMain')).RequestToPayMain,
  createRquestToPay: async () => (await import('./CreateRequestToPay')).CreateRequestToPayPage,
  createRequestToPayPin: pinScene(creation),
  createRequestToPaySlip: slipScene(creation),
  info: async () => (await import('./RequestToPayInfo')).RequestToPayInfo,
  confirm: pinScene(settlement),
  slip: slipScene(settlement),
} satisfies Screens;
