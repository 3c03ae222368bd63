/*
 * Shows one banner and opens its link on a press. The picture goes from the download into the
 * store under the banner's id and is drawn from there, so a page that mounts again finds it.
 * Holding and letting go are passed to the parent, which stops the pager in between.
 */
import {useEffect, useEffectEvent} from 'react';
import {Image} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {downloadPicture} from '@/api/downloadPicture';
import {Button} from '@/components/Button';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {links} from '@/platform/links';
import {type HomeBanner, ProfileActions} from '@/state/profile';
import type {RootState} from '@/state/root';

const BANNER_HEIGHT = 183.4862385321101;

interface ImageHomewalletProps {
  banner: HomeBanner;
  onLongPress: () => void;
  onPressOut: () => void;
}

/** One banner of the home screen. Its picture is fetched once in a session, however often the page comes round. */
export function ImageHomewallet({banner, onLongPress, onPressOut}: ImageHomewalletProps) {
  const dispatch = useDispatch();
  const {bannerId, image, url} = banner;
  const token = useSelector((state: RootState) => state.profile.token);
  const picture = useSelector((state: RootState) => state.profile.cachedBanner[bannerId]);

  // Stops early when the store has the picture or the banner has none. A download that yields
  // nothing is not stored, so the next mount tries again.
  const load = useEffectEvent(async () => {
    if (picture || !image) return;
    const found = await downloadPicture(image, token);
    if (found) dispatch(ProfileActions.setCachedBanner(bannerId, found));
  });
  // Runs once per mount; that is enough because the parent's key changes with the id or image and
  // mounts a new page.
  useEffect(() => void load(), []);

  return (
    <Button
      aria-label={translate(LocaleKeys.containers.home.wallet.banner.title)}
      onPress={() => void links.open(url)}
      onLongPress={onLongPress}
      onPressOut={onPressOut}
      style={{height: BANNER_HEIGHT}}
    >
      {image && picture && (
        <Image source={{uri: picture}} style={{width: '100%', height: BANNER_HEIGHT}} resizeMode="stretch" />
      )}
    </Button>
  );
}
