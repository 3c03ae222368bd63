import type {Gallery, GalleryAnswer} from './gallery.types';

export const galleryFake = {answer: {kind: 'cancelled'} as GalleryAnswer};

export const gallery: Gallery = {
  pickPhoto: async () => galleryFake.answer,
  thumbnail: async () => 'iVBORw0KGgo=',
};
