import type {Share} from './share.types';

export const share: Share = {picture: async () => {}};
