import {Activity, type ComponentType, useLayoutEffect, useState} from 'react';
import {Image, View} from 'react-native';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {loadScreen, screenOf} from '@/navigation/screens';
import {Colors} from '@/theme/colors';

const SHOWN_FOR = 1000;

/** Fetched once the landing's code is there, so that the next pages come whole, up to the home page. */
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
  const [Landing, setLanding] = useState<ComponentType>();
  useLayoutEffect(() => {
    const timer = setTimeout(() => router.open(SceneKeys.selectVersion), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, []);
  const prepareLanding = () => {
    // If that fails, opening the landing tries again.
    loadScreen(SceneKeys.selectVersion).then(
      () => setLanding(() => screenOf(SceneKeys.selectVersion)),
      () => {},
    );
  };
  return (
    <View style={styles.page}>
      <Image
        source={pictures.splash}
        onLoadEnd={prepareLanding}
        style={{width: '100%', height: '100%', resizeMode: 'cover'}}
      />
      {Landing && (
        <>
          {/* Drawn once unseen, it comes at once when its time is there. */}
          <Activity mode="hidden">
            <Landing />
          </Activity>
          {soonNeeded.map(source => (
            <Image key={String(source)} source={source} style={styles.unseen} />
          ))}
        </>
      )}
    </View>
  );
}

const styles = {
  page: {flex: 1, backgroundColor: Colors.bravik},
  unseen: {position: 'absolute', width: 1, height: 1, opacity: 0},
} as const;
