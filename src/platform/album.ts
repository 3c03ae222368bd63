import {File, Paths} from 'expo-file-system';
import {Album, Asset, requestPermissionsAsync} from 'expo-media-library';
import {Platform} from 'react-native';
import type {PhotoAlbum} from './album.types';

const NAME = 'Orvane';

const put = async (picture: string) => {
  // On Android an album is a folder, made or filled by the same call.
  if (Platform.OS === 'android') return Album.create(NAME, [picture]);
  // Whoever shares only some photos keeps the albums to himself: the picture then goes among the photos.
  const {accessPrivileges} = await requestPermissionsAsync();
  if (accessPrivileges === 'limited') return Asset.create(picture);
  const album = await Album.get(NAME);
  return album ? Asset.create(picture, album) : Album.create(NAME, [picture]);
};

export const album: PhotoAlbum = {
  prepare: async () => {
    if (Platform.OS === 'ios' && !(await requestPermissionsAsync()).granted) throw new Error('No access to the photos');
  },
  save: async (fileName, base64) => {
    const picture = new File(Paths.cache, fileName);
    picture.create({overwrite: true});
    picture.write(base64, {encoding: 'base64'});
    try {
      await put(picture.uri);
    } finally {
      picture.delete();
    }
  },
};
