/*
 * Ties each profile scene to a loader that imports its screen when called; two scenes share the
 * Contact module.
 */
import type {Screens} from '@/navigation/sceneTable';

export const screens = {
  profileDetail: async () => (await import('./Profile')).Profile,
  profileEdit: async () => (await import('./EditProfile')).EditProfile,
  contactDetail: async () => (await import('./Contact')).Contact,
  accountDeletionDetail: async () => (await import('./Contact')).AccountDeletion,
} satisfies Screens;
