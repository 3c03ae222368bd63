/*
 * Draws one inbox message as a row that can be pressed, with its day and time above and its icon,
 * title and text below. Whether it is unread changes the dot, the colour of the time and the
 * weight of the title. The row does not mark anything as read itself; a press only calls the
 * handler it was given.
 */
import {useState} from 'react';
import {Image, View} from 'react-native';
import {Button} from '@/components/Button';
import {controlName} from '@/components/controlNames';
import {Text} from '@/components/Text';
import {pictures} from '@/img/pictures';
import {arrival} from '@/shared/days/arrival';
import type {NotificationMessage} from '@/state/noti';
import {Colors} from '@/theme/colors';
import {fonts} from '@/theme/fonts';
import {s} from '@/theme/styles';
import {tamed} from '@/util/displayText';
import {pictureAddress} from '@/util/pageAddress';

interface NotificationTransectionListItemProps {
  notimassage: NotificationMessage;
  onPress: () => void;
}

/** One message of the inbox. */
export function NotificationTransectionListItem({notimassage, onPress}: NotificationTransectionListItemProps) {
  const {timeStamp, notificationIcon, title, message, isRead} = notimassage;
  // Keeps the address that failed rather than a yes or no. If the row later gets a message with
  // another icon, the two addresses differ and the new picture is tried.
  const [failed, setFailed] = useState<string>();
  const {day, time} = arrival(timeStamp);
  // Only an explicit false counts as unread; a message that lacks the field is drawn as read.
  const isUnread = isRead === false;
  const when = [s.f6, {color: isUnread ? Colors.orange : Colors.muted}];
  // Without a usable address, the built-in picture is shown, as it is after a failed download.
  const icon = pictureAddress(notificationIcon);
  return (
    <Button onPress={onPress} style={[s.ph3, s.pv2, s.bg_white, s.bb, {borderColor: Colors.line}]}>
      <View style={[s.flx_row, s.aic, s.mb1]}>
        {isUnread && <View role="img" aria-label={controlName('newMessages')} style={styles.dot} />}
        <Text style={[when, s.flx_i]}>{day}</Text>
        <Text style={when}>{time}</Text>
      </View>
      <View style={s.flx_row}>
        <Image
          source={icon && icon !== failed ? {uri: icon} : pictures.padDotBig}
          onError={() => setFailed(icon)}
          style={[s.rm_contain, s.mr2, {width: 30, height: 30}]}
        />
        <View style={s.flx_i}>
          <Text style={[s.f4, s.black, isUnread && {fontFamily: fonts.semiBold}]}>{tamed(title ?? '')}</Text>
          <Text style={[s.f5, {color: Colors.muted}]}>{tamed(message ?? '').trim()}</Text>
        </View>
      </View>
    </Button>
  );
}

/**
 * A radius of half the side makes the 8 by 8 square a circle.
 */
const styles = {dot: {width: 8, height: 8, borderRadius: 4, marginRight: 6, backgroundColor: Colors.orange}} as const;
