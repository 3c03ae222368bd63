import {SceneKeys} from '@/navigation/sceneKeys';
import type {RootState} from '@/state/root';

const {termandconditionApplication, termandconditionPromptpay, termandconditionProfile} = SceneKeys.home;

/** The first page of terms that the user must answer before going on, if any. */
export const forcedTerms = (terms: RootState['termandcondition']) => {
  if (terms.forceTermApp) return termandconditionApplication;
  if (terms.forceTermPromptpay) return termandconditionPromptpay;
  return terms.forceTermProfile ? termandconditionProfile : undefined;
};
