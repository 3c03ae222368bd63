/*
 * Picks a photo with Expo's picker and shrinks pictures to PNG text. A failure while picking
 * becomes an answer, whereas one while shrinking rejects.
 */
import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import {launchImageLibraryAsync} from 'expo-image-picker';
import type {Gallery} from './gallery.types';
import {THUMBNAIL_SIDE} from './thumbnail';

export const gallery: Gallery = {
  pickPhoto: async () => {
    try {
      const answer = await launchImageLibraryAsync({mediaTypes: ['images']});
      // `assets` is null when the user backs out, so having no photo counts as cancelled.
      const photo = answer.assets?.[0];
      return photo ? {kind: 'picked', uri: photo.uri} : {kind: 'cancelled'};
    } catch (error) {
      return {kind: 'failed', errorCode: 'others', errorMessage: String(error)};
    }
  },
  thumbnail: async uri => {
    // With only the width given, the height follows in proportion.
    const picture = await ImageManipulator.manipulate(uri).resize({width: THUMBNAIL_SIDE}).renderAsync();
    const {base64} = await picture.saveAsync({format: SaveFormat.PNG, base64: true});
    if (!base64) throw new Error('The picture could not be made smaller');
    return base64;
  },
};
