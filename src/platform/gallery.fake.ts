/*
 * Answers each pick as cancelled, and each thumbnail with the same text.
 */
import type {Gallery} from './gallery.types';

export const gallery: Gallery = {
  pickPhoto: async () => ({kind: 'cancelled'}),
  thumbnail: async () => 'iVBORw0KGgo=',
};
