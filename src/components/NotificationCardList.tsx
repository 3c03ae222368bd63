/*
 * A card of fixed height whose picture is stretched over the room that title and details leave. A
 * press calls `moves.openShopDetails()` with no argument, whichever notice the card shows.
 */
import {Image, type ImageSourcePropType} from 'react-native';
import {s} from '@/theme/styles';
import {Button} from './Button';
import {moves} from './moves';
import {Text} from './Text';

interface NotificationCardListProps {
  image: ImageSourcePropType;
  title: string;
  details: string;
}

export const NotificationCardList = ({image, title, details}: NotificationCardListProps) => (
  <Button
    onPress={() => moves.openShopDetails()}
    style={[s.bg_white, {height: 300, boxShadow: '0 1px 6px rgba(8, 20, 48, 0.15)'}]}
  >
    <Image source={image} style={[s.flx_i, s.rm_stretch, {width: '100%'}]} />
    <Text style={[s.b, s.black_80, s.ph2, s.pt2]}>{title}</Text>
    <Text style={[s.black_50, s.ph2, s.pb2]}>{details}</Text>
  </Button>
);
