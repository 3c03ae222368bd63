import type {Toast} from './toast.types';

export const toastFake = {shown: [] as string[]};

export const toast: Toast = {
  short: text => {
    toastFake.shown.push(text);
  },
};
