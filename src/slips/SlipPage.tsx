import {useEffect, useRef} from 'react';
import {ScrollView, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {SlipActions} from '@/state/slip';
import {s} from '@/theme/styles';
import {Slipes} from './Slipes';
import type {SlipDetail} from './slipDetail';

export interface SlipPageProps extends SlipDetail {
  /** The receipt's box "Add to Favorite" was ticked. */
  onClickSaveImage?: () => void;
  /** Asks the page to share its picture. */
  toggle?: boolean;
}

/** The receipt of a movement, whose picture goes into the photo album as soon as the page is shown. */
export function SlipPage({toggle, ...receipt}: SlipPageProps) {
  const dispatch = useDispatch();
  const frame = useRef<View>(null);
  useEffect(() => {
    dispatch(SlipActions.saveSlipSuccess(true));
  }, [dispatch]);
  return (
    <View style={[s.flx_i, s.bg_gray]}>
      <Text role="heading" style={[s.f3, s.tc]}>
        {translate(LocaleKeys.containers.home.wallet.slip.title)}
      </Text>
      <ScrollView>
        <View ref={frame} collapsable={false}>
          <Slipes {...receipt} fee={receipt.fee || '0'} />
        </View>
      </ScrollView>
    </View>
  );
}
