import type {Screens} from '@/navigation/sceneTable';

const documents = () => import('./TermConditions');

export const screens = {
  termConditionView: async () => (await import('./TermConditionView')).TermConditionView,
  termConditionOrvane: async () => (await documents()).TermConditionOrvane,
  termConditionUser: async () => (await documents()).TermConditionUser,
  termConditionPromptPay: async () => (await documents()).TermConditionPromptPay,
  termConditionCashCard: async () => (await documents()).TermConditionCashCard,
} satisfies Screens;
