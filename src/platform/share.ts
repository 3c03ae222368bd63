import {File, Paths} from 'expo-file-system';
import {shareAsync} from 'expo-sharing';
import type {Share} from './share.types';

export const share: Share = {
  picture: async ({fileName, base64, message}) => {
    try {
      // Left in the cache, which the system clears: the chosen app may read it long after the sheet has closed.
      const picture = new File(Paths.cache, fileName);
      picture.create({overwrite: true});
      picture.write(base64, {encoding: 'base64'});
      await shareAsync(picture.uri, {mimeType: 'image/png', UTI: 'public.png', dialogTitle: message});
    } catch {
      // Nothing was sent, and the picture is still on the page.
    }
  },
};
