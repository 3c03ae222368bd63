/*
 * Keeps saved pictures in a list in memory, and rejects at the step that `albumFake.fails` names;
 * a save that fails adds nothing.
 */
import type {PhotoAlbum} from './album.types';

export const albumFake = {
  /** The step that fails. */
  fails: undefined as 'prepare' | 'save' | undefined,
  saved: [] as {fileName: string; base64: string}[],
};

export const album: PhotoAlbum = {
  prepare: async () => {
    if (albumFake.fails === 'prepare') throw new Error('No album');
  },
  save: async (fileName, base64) => {
    if (albumFake.fails === 'save') throw new Error('Not saved');
    albumFake.saved.push({fileName, base64});
  },
};
