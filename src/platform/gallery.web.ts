/*
 * Picks a photo with a hidden file input, and shrinks pictures on a canvas. The chosen file
 * becomes an object URL, which `thumbnail` can load as an image.
 */
import type {Gallery, GalleryAnswer} from './gallery.types';
import {THUMBNAIL_SIDE} from './thumbnail';

export const gallery: Gallery = {
  pickPhoto: () =>
    new Promise<GalleryAnswer>(resolve => {
      const input = document.createElement('input');
      input.type = 'file';
      input.accept = 'image/*';
      input.hidden = true;
      const answer = (given: GalleryAnswer) => {
        input.remove();
        resolve(given);
      };
      input.addEventListener('change', () => {
        const file = input.files?.[0];
        answer(file ? {kind: 'picked', uri: URL.createObjectURL(file)} : {kind: 'cancelled'});
      });
      // Closing the dialog without a choice brings no change event; without this the promise would
      // stay pending.
      input.addEventListener('cancel', () => answer({kind: 'cancelled'}));
      document.body.append(input);
      input.click();
    }),
  thumbnail: async uri => {
    const photo = new Image();
    photo.src = uri;
    // The natural size is known only after loading, and an unreadable picture rejects here.
    await photo.decode();
    const canvas = document.createElement('canvas');
    canvas.width = THUMBNAIL_SIDE;
    // Keeps the proportions: a photo of 4000 by 3000 gets a height of three quarters of the width.
    canvas.height = Math.round((THUMBNAIL_SIDE * photo.naturalHeight) / photo.naturalWidth);
    canvas.getContext('2d')?.drawImage(photo, 0, 0, canvas.width, canvas.height);
    // Cuts off everything up to the comma of the data URL, which leaves the bare Base64 text.
    return canvas.toDataURL('image/png').replace(/^.*,/, '');
  },
};
