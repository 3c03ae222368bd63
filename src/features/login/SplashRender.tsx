import {useEffect, useState} from 'react';
import {Image, View} from 'react-native';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';

const SHOWN_FOR = 1000;

/** Fetched once the picture is there, so that the next pages come whole, up to the home page. */
const soonNeeded = [
  pictures.bgBravik,
  pictures.logoVelune,
  pictures.logoOrvane,
  pictures.padDelIcon,
  pictures.progress,
  pictures.notification,
  pictures.iCash,
  pictures.iQrcode,
  pictures.iTransfer,
  pictures.iScan,
  pictures.iPayBill,
  pictures.iTopup,
  pictures.iLoan,
  pictures.homeIcon,
  pictures.historyIcon,
  pictures.bookKeeping,
  pictures.meIcon,
];

/** The picture that the client starts with. */
export function SplashRender() {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => router.open(SceneKeys.selectVersion), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    // Has the landing's code at hand when its time comes. If that fails, opening the landing tries again.
    if (isShown) import('./Tutorial').catch(() => {});
  }, [isShown]);
  return (
    <View style={[s.flx_i, {backgroundColor: Colors.bravik}]}>
      <Image
        source={pictures.splash}
        onLoadEnd={() => setShown(true)}
        style={{width: '100%', height: '100%', resizeMode: 'cover'}}
      />
      {isShown && soonNeeded.map(source => <Image key={String(source)} source={source} style={styles.unseen} />)}
    </View>
  );
}

const styles = {unseen: {position: 'absolute', width: 1, height: 1, opacity: 0}} as const;
