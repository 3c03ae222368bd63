import type {PhotoAlbum} from './album.types';
import {download} from './download.web';

// In the browser the album is the download folder.
export const album: PhotoAlbum = {
  prepare: async () => {},
  save: async (fileName, base64) => download(fileName, base64),
};
