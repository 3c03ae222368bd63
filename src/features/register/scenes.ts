/*
 * Maps the names of scenes to functions that load the module of a page on demand and resolve to
 * its component. No page is loaded by importing this table, since the one import at the top is a
 * type and leaves no code behind. `satisfies` checks the entries against `Screens` while the table
 * keeps its own exact keys.
 */
import type {Screens} from '@/navigation/sceneTable';

/**
 * Several scenes take their page from this one module. It is evaluated once, and later calls
 * resolve to the same module.
 */
const terms = () => import('./RegisterTermConditions');

export const screens = {
  registerPhone: async () => (await import('./RegisterPhone')).RegisterPhone,
  registerOTP: async () => (await import('./RegisterOTP')).RegisterOTP,
  registerInfo: async () => (await import('./RegisterInfo')).RegisterInfo,
  registerAddress: async () => (await import('./RegisterAddress')).RegisterAddress,
  registerSelectBank: async () => (await import('./RegisterSelectBank')).RegisterSelectBank,
  registerTermCondition: async () => (await terms()).RegisterTermCondition,
  registerTermConditionPromptpay: async () => (await terms()).RegisterTermConditionPromptpay,
  registerTermConditionProfile: async () => (await terms()).RegisterTermConditionProfile,
  registerCreatePIN: async () => (await import('./RegisterCreatePIN')).RegisterCreatePIN,
  registerConfirmPIN: async () => (await import('./RegisterConfirmPIN')).RegisterConfirmPIN,
  registerInfoSuccess: async () => (await import('./RegisterSuccess')).RegisterSuccess,

  // No page leads to these.
  registerMember: async () => (await import('./RegisterMember')).RegisterMember,
  registerTermConditionProductDevelopment: async () => (await terms()).RegisterTermConditionProduct,
  registerNationality: async () => (await import('./RegisterNationality')).RegisterNationality,
  registerPeopleCard: async () => (await import('@/components/CameraView')).CameraView,
} satisfies Screens;
