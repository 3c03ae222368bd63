import {Image} from 'react-native';
import {Metrics, s} from '@/theme/styles';
import {pictureAddress} from '@/util/pageAddress';

/** A banner as wide as the window, shown whole. */
export function NotificationNewListItem({notification}: {notification: {imageBanner: string}}) {
  const {width, height} = Metrics.screen;
  return (
    <Image
      source={{uri: pictureAddress(notification.imageBanner)}}
      style={[s.asc, s.mt1, s.rm_contain, {width, height: height / 4}]}
    />
  );
}
