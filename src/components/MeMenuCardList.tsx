/*
 * Draws a pressable row of icon, title and arrow, and hands each press to `action`. The row keeps
 * no state and knows nothing of where the press leads.
 */
import {Image, type ImageSourcePropType} from 'react-native';
import {pictures} from '@/img/pictures';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {Button} from './Button';
import {Text} from './Text';

interface MeMenuCardListProps {
  imageIcon: ImageSourcePropType;
  titleMenu: string;
  /** The row ends something and leads to no page. */
  isLogout?: boolean;
  /**
   * Called for both kinds of row; `isLogout` changes only the title's colour and whether the arrow
   * is drawn.
   */
  action: () => void;
}

/** A row of the menus about the customer. */
export function MeMenuCardList({imageIcon, titleMenu, isLogout = false, action}: MeMenuCardListProps) {
  return (
    <Button onPress={action} style={[s.flx_row, s.aic, s.bg_white, s.ph3, s.pv2, row]}>
      <Image source={imageIcon} style={[s.rm_contain, s.tint_accent, {width: 24, height: 24}]} />
      <Text style={[s.f4, s.flx_i, s.mh3, isLogout && {color: Colors.orange}]}>{titleMenu}</Text>
      {!isLogout && <Image source={pictures.arrowRight} style={[s.rm_contain, {width: 16, height: 16}]} />}
    </Button>
  );
}

/**
 * A minimum and not a fixed height, so a title that wraps makes the row taller instead of being
 * cut.
 */
const row = {minHeight: 56, borderBottomWidth: 2, borderColor: '#EEEEEE'};
