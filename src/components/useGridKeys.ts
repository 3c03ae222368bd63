import type {UseGridKeys} from './useGridKeys.types';

/** A finger finds every cell. */
export const useGridKeys: UseGridKeys = () => () => ({});
