import {download} from './download.web';
import type {Share} from './share.types';

export const share: Share = {
  picture: async ({fileName, base64, title, message}) => {
    const bytes = Uint8Array.from(atob(base64), character => character.charCodeAt(0));
    const data = {title, text: message, files: [new File([bytes], fileName, {type: 'image/png'})]};
    if (!navigator.canShare?.(data)) return download(fileName, base64);
    await navigator.share(data).catch(() => {});
  },
};
