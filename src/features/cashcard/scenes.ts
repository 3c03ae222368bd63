/*
 * Maps the names of the card's screens to functions that load them with a dynamic import, so a
 * page's module is not run until its screen is asked for. Each function resolves to the component
 * itself, picked from the module by its exported name.
 */
import type {Screens} from '@/navigation/sceneTable';

/**
 * Several screens live in these modules. Calling the import again is cheap, since a module that
 * has loaded is not evaluated a second time.
 */
const done = () => import('./donePages');
const passwords = () => import('./passwords');
const pins = () => import('./pins');

/**
 * With satisfies, the table is checked against Screens yet keeps its exact keys in its type.
 */
export const screens = {
  CashCardMain: async () => (await import('./CashCardMain')).CashCardMain,
  CashCardTutorial: async () => (await import('./CashCardTutorial')).CashCardTutorial,

  SuspendOTP: async () => (await passwords()).SuspendOTP,
  SuspendSuccess: async () => (await done()).SuspendSuccess,
  ActivateOTP: async () => (await passwords()).ActivateOTP,
  ActivateSuccess: async () => (await done()).ActivateSuccess,

  CashCardPin: async () => (await pins()).CashCardPin,
  CashCardCancel: async () => (await done()).CashCardCancel,
  CashCardNew: async () => (await import('./CashCardNew')).CashCardNew,
  CashCardTermCondition: async () => (await import('./CashCardTermCondition')).CashCardTermCondition,
  CashCardScan: async () => (await import('./CashCardScan')).CashCardScan,
  CashCardScanInfo: async () => (await import('./CashCardScanInfo')).CashCardScanInfo,
  CashCardOTP: async () => (await passwords()).CashCardOTP,
  CashCardNewSuccess: async () => (await done()).CashCardNewSuccess,
  CashCardCreatePinATM: async () => (await pins()).CashCardCreatePinATM,
  // The spelling matches the export in the pins module; renaming one side alone breaks the lookup.
  CashCardConfrimPinATM: async () => (await pins()).CashCardConfrimPinATM,
  CashCardCreatePinATMSuccess: async () => (await done()).CashCardCreatePinATMSuccess,

  ChangePin: async () => (await pins()).ChangePin,
  CancelPinSuccess: async () => (await done()).CancelPinSuccess,
  CreateChangePin: async () => (await pins()).CreateChangePin,
  ConfirmChangePin: async () => (await pins()).ConfirmChangePin,
  ChangePinSuccess: async () => (await done()).ChangePinSuccess,

  LostInfo: async () => (await import('./LostInfo')).LostInfo,
  LostPin: async () => (await pins()).LostPin,
  LostSuccess: async () => (await done()).LostSuccess,
} satisfies Screens;
