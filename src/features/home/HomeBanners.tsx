import {useState} from 'react';
import {useSelector} from 'react-redux';
import {ViewPager} from '@/components/ViewPager';
import {ViewPagerIndicator} from '@/components/ViewPagerIndicator';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {ImageHomewallet} from './ImageHomewallet';

/** The service's promotions, one after the other. A refresh changes them, but not whether there is room for them. */
export function HomeBanners() {
  const banners = useSelector((state: RootState) => state.profile.banner);
  const [isShown] = useState(banners.length > 0);
  const [isHeld, setHeld] = useState(false);
  if (!isShown) return null;
  return (
    <ViewPager
      dataSource={banners}
      autoPlay
      locked={isHeld}
      renderPage={banner => (
        <ImageHomewallet
          // After a refresh another banner may stand in the same place.
          key={`${banner.bannerId} ${banner.image}`}
          banner={banner}
          onLongPress={() => setHeld(true)}
          onPressOut={() => setHeld(false)}
        />
      )}
      showPageIndicator={banners.length > 0}
      renderPageIndicator={state => <ViewPagerIndicator {...state} />}
      indicatorStyle={s.aic}
      style={s.mt2}
    />
  );
}
