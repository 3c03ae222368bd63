import {Image, StyleSheet, View} from 'react-native';
import {serverAddress} from '@/api/client';
import {Text} from '@/components/Text';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';

/** The picture of a campaign. Its title stands behind it, for as long as there is none. */
export const CampaignPicture = ({title, image}: {title: string; image: string}) => (
  <View style={[s.aic, s.jcc, s.ph3, styles.frame]}>
    <Text style={[s.f4, s.tc, s.white]}>{title}</Text>
    {image !== '' && (
      <Image aria-hidden source={{uri: serverAddress(image)}} style={[StyleSheet.absoluteFill, styles.picture]} />
    )}
  </View>
);

const styles = StyleSheet.create({
  frame: {height: 105, borderRadius: 12, overflow: 'hidden', backgroundColor: Colors.bravik},
  picture: {width: '100%', height: '100%', resizeMode: 'stretch'},
});
