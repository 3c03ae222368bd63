import {useEffect, useEffectEvent, useState} from 'react';
import {Image, View, type ViewProps} from 'react-native';
import {downloadPicture} from '@/api/downloadPicture';
import {Paths} from '@/api/paths';

interface ShopPictureProps extends Pick<ViewProps, 'style'> {
  /** Path of the picture on the server; a usual one is shown when it is empty. */
  image: string;
  /** The session token, which the picture is fetched with. */
  token: string;
}

/** A branch's picture. Its place stays empty when there is none to be had. */
export function ShopPicture({image, token, style}: ShopPictureProps) {
  const [url, setUrl] = useState<string>();
  // Once: replies bring new tokens all the time.
  const download = useEffectEvent((path: string) => downloadPicture(path, token));
  useEffect(() => {
    let isShown = true;
    void download(image || Paths.shop.imageDefault).then(picture => isShown && setUrl(picture));
    return () => {
      isShown = false;
    };
  }, [image]);
  return (
    <View style={[{backgroundColor: '#E6EDF9'}, style]}>
      {url && <Image source={{uri: url}} style={{flex: 1, resizeMode: 'cover'}} />}
    </View>
  );
}
