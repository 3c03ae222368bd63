import {useEffect, useRef} from 'react';
import {View} from 'react-native';
import {useDispatch} from 'react-redux';
import {ScrollBody} from '@/components/ScrollBody';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {NavActions} from '@/navigation/NavActions';
import {deferred} from '@/platform/deferred';
import {share} from '@/platform/share';
import {Metrics, s} from '@/theme/styles';
import {FileUtils} from '@/util/device/slipAlbum';
import {isEmpty} from '@/util/objectUtils';
import type {AddFavorite} from './FavoriteBox';
import {Slipes} from './Slipes';
import {savePicture} from './savePicture';
import type {SlipDetail} from './slipDetail';

interface SlipPageProps extends SlipDetail {
  /** The user ticked the receipt's box "Add to Favorite", which is drawn only with this. */
  onClickSaveImage?: AddFavorite;
  /** Asks the page to share its picture, as the bar's share button does. */
  toggle?: boolean;
}

/** The receipt of a movement. Its picture goes into the photo album as soon as the page is shown. */
export function SlipPage({toggle = false, ...receipt}: SlipPageProps) {
  const dispatch = useDispatch();
  const frame = useRef<View>(null);
  const picture = useRef<string>(undefined);

  useEffect(
    () =>
      deferred.afterAnimations(async () => {
        picture.current = await savePicture(frame, dispatch);
      }),
    [dispatch],
  );

  useEffect(() => {
    if (!toggle) return;
    NavActions.refreshShareToggle(false);
    const base64 = picture.current;
    const fileName = FileUtils.getDateTimeFileName();
    if (base64) share.picture({fileName, base64, title: 'Orvane', message: 'Share Slip'});
  }, [toggle]);

  return (
    <View style={[s.flx_i, s.bg_gray]}>
      <Text role="heading" style={[s.f3, s.tc, {marginTop: 0.02 * Metrics.screen.height}]}>
        {translate(LocaleKeys.containers.home.wallet.slip.title)}
      </Text>
      <ScrollBody>
        {/* Only what is in this frame goes into the picture; `collapsable` keeps it a view of its own on Android. */}
        <View ref={frame} collapsable={false}>
          <Slipes {...receipt} fee={isEmpty(receipt.fee) ? '0' : receipt.fee} />
        </View>
      </ScrollBody>
    </View>
  );
}
