/*
 * Shows the service's pictures in a box over the home screen, with a checkbox to hide them from
 * then on. The pages are chosen once, when the component mounts, and kept in local state. Closing
 * therefore can clear the list in the store while the box still has something to draw. The tick is
 * local too and reaches the store only on closing.
 */
import {useEffect, useState} from 'react';
import {Image, ScrollView, View} from 'react-native';
import {useDispatch, useSelector, useStore} from 'react-redux';
import {serverAddress} from '@/api/client';
import {Button} from '@/components/Button';
import {controlName} from '@/components/controlNames';
import {Icon} from '@/components/Icon';
import {ModalBox} from '@/components/ModalBox';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {device} from '@/platform/device';
import {links} from '@/platform/links';
import {forcedTerms} from '@/shared/account/forcedTerms';
import {BannerActions, type PopupPicture} from '@/state/banner';
import type {RootState} from '@/state/root';
import {Colors} from '@/theme/colors';
import {Metrics, s} from '@/theme/styles';
import {isNotEmpty} from '@/util/objectUtils';

const {banner, home} = LocaleKeys.containers.home.wallet;

/** What the service wants to tell after a login, once, and never again when the user says so. */
export function PopupBanner() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const {bannerId} = useSelector((state: RootState) => state.banner);
  // As they were when the screen came: closing the box forgets them, and it still has to fade.
  const [pages] = useState(() => pagesToShow(store.getState()));
  // Depends on the pages chosen at the mount, so banners that reach the store later do not open
  // the box.
  const [isOpen, setOpen] = useState(pages.length > 0);
  const [isLast, setLast] = useState(false);

  // Serves the box itself and the close button on each page. The id is the one read at the last
  // render, so clearing the list first cannot change which banner is added to the hidden ones.
  // Without the tick the list is cleared but the id is not added.
  const close = () => {
    setOpen(false);
    dispatch(BannerActions.clearBannerList());
    if (isLast) dispatch(BannerActions.addHideBannerList(bannerId));
  };

  // The scroll area may shrink but not grow, so tall pictures scroll while the checkbox below them
  // stays in view.
  return (
    <ModalBox
      isOpen={isOpen}
      onClose={close}
      aria-label={translate(banner.title)}
      style={{width: Metrics.screen.width - (device.isTablet() ? 150 : 20), overflow: 'hidden'}}
    >
      <ScrollView style={{flexGrow: 0, flexShrink: 1}}>
        {pages.map((page, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
          <PopupPage key={place} page={page} onClose={close} />
        ))}
      </ScrollView>
      <Button
        role="checkbox"
        aria-checked={isLast}
        onPress={() => setLast(!isLast)}
        style={[s.flx_row, s.aic, s.ph3, {minHeight: 48}]}
      >
        <View style={[s.aic, s.jcc, styles.box, isLast && {backgroundColor: Colors.bravik}]}>
          {isLast && <Icon name="check" style={{color: 'white', fontSize: 16}} />}
        </View>
        <Text style={s.ml2}>{translate(home.label.do_not_show_again)}</Text>
      </Button>
    </ModalBox>
  );
}

/**
 * One hidden id covers the whole list, since the pages carry no decision of their own. Otherwise
 * empty entries are dropped: a list of two pictures and one empty entry gives two pages, and a
 * list of empty entries alone gives none, which keeps the box shut.
 */
const pagesToShow = ({banner: {bannerId, bannerList, hideBannerList}, termandcondition}: RootState) =>
  // Terms to accept take the screen away; the banner then waits for the next one.
  hideBannerList.includes(bannerId) || forcedTerms(termandcondition) ? [] : bannerList.filter(isNotEmpty);

/**
 * Draws one picture with its link and a close button in the corner. The close button comes after
 * the picture so that it lies on top and gets the presses there.
 */
function PopupPage({page, onClose}: {page: PopupPicture; onClose: () => void}) {
  const address = page.imagePath && serverAddress(`/mobile${page.imagePath}`);
  // Holds the place at three to four until the real size is known, because a remote picture has no
  // height of its own. A picture of 800 by 400 then changes it to 2, half as high as it is wide.
  const [aspectRatio, setAspectRatio] = useState(900 / 1200);
  // Runs again for another address and is skipped without one. If the size cannot be read, the
  // empty handler leaves the ratio as it was.
  useEffect(() => {
    if (address)
      Image.getSize(
        address,
        (width, height) => setAspectRatio(width / height),
        () => {},
      );
  }, [address]);

  return (
    <View>
      <Button aria-label={translate(banner.title)} onPress={() => void links.open(page.webviewUrl ?? '')}>
        <Image source={{uri: address}} style={{width: '100%', aspectRatio}} />
      </Button>
      <Button aria-label={controlName('close')} onPress={onClose} style={[s.aic, styles.close]}>
        <View style={[s.aic, s.jcc, styles.disc]}>
          <Image source={pictures.closeBlack} style={{width: 16, height: 16}} />
        </View>
      </Button>
    </View>
  );
}

/**
 * The radius of the disc is half its side, which makes it round; close is placed against the page,
 * so it scrolls away with its picture.
 */
const styles = {
  box: {width: 22, height: 22, borderRadius: 4, borderWidth: 2, borderColor: Colors.bravik},
  close: {position: 'absolute', top: 4, right: 4},
  disc: {width: 32, height: 32, borderRadius: 16, backgroundColor: 'rgba(255, 255, 255, 0.5)'},
} as const;
