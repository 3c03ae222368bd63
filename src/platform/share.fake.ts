import type {Share, SharedPicture} from './share.types';

export const shareFake = {shared: [] as SharedPicture[]};

export const share: Share = {
  picture: async picture => {
    shareFake.shared.push(picture);
  },
};
