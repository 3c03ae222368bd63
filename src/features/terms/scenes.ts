/*
 * Maps scene names to async functions that import a page's module when they are called, not when
 * the table is read. Pages that share a module go through one helper, and each entry then picks
 * its own export. The satisfies clause checks the table against Screens but keeps its exact keys.
 */
import type {Screens} from '@/navigation/sceneTable';

/**
 * A repeated import() of the same path resolves to the module already loaded, so these pages share
 * a single load.
 */
const documents = () => import('./documents');
const changed = () => import('./changedDocuments');

export const screens = {
  TermandConditionApplication: async () => (await changed()).TermandConditionApplication,
  TermandConditionPromptpay: async () => (await changed()).TermandConditionPromptpay,
  TermandConditionProfile: async () => (await changed()).TermandConditionProfile,
  TermandConditionCashcard: async () => (await changed()).TermandConditionCashcard,
  // The key and the component are named differently here, so renaming the component must leave the
  // key alone.
  forceUpdateVersionApp: async () =>
    (await import('./ForceUpdateTermconOrDataconsentView')).ForceUpdateTermconOrDataconsentView,

  manageTermConAndDataConsentMain: async () =>
    (await import('./ManageTermConAndDataConsentMain')).ManageTermConAndDataConsentMain,
  termconAndDataconsentList: async () => (await import('./TermConAndDataConsentList')).TermConAndDataConsentList,
  termconAndDataconsentView: async () => (await import('./TermConAndDataConsentView')).TermConAndDataConsentView,
  termconAndDataconsentPin: async () => (await import('./TermConAndDataConsentPin')).TermConAndDataConsentPin,

  termConditionView: async () => (await import('./TermConditionView')).TermConditionView,
  termConditionOrvane: async () => (await documents()).TermConditionOrvane,
  termConditionUser: async () => (await documents()).TermConditionUser,
  termConditionPromptPay: async () => (await documents()).TermConditionPromptPay,
  termConditionCashCard: async () => (await documents()).TermConditionCashCard,
} satisfies Screens;
