/*
 * Draws the receipt of a movement from what the store holds, and puts a plain notice in its place
 * when the drawing throws. Both ways out of the notice, its button and going back, share one
 * function that resets to the main scene.
 */
import {View} from 'react-native';
import {controlName} from '@/components/controlNames';
import {GradientNavBar} from '@/components/GradientNavBar';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {Catching} from '@/navigation/Catching';
import {Notice} from '@/navigation/Notice';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {SlipScreen} from '@/slips/SlipScreen';
import {useBackFromReceipt} from '@/slips/useBackFromReceipt';
import {getGlobalStore} from '@/state/globalStore';
import {s} from '@/theme/styles';
import {type Movement, receiptOf} from './movement';

type Row = Pick<Movement, 'slip'>;

/** The receipt that ends a movement. One that can't be drawn hides nothing: the money has moved all the same. */
export const ReceiptScreen = ({movement}: {movement: Row}) => (
  <Catching instead={() => <NoReceipt />}>
    <Receipt movement={movement} />
  </Catching>
);

/**
 * A component of its own, so that an error in choosing or filling the receipt is thrown below the
 * boundary, which could not catch it from its parent.
 */
function Receipt({movement}: {movement: Row}) {
  // Read without subscribing, and one state serves both to choose the receipt and to fill it.
  const state = getGlobalStore().getState();
  return <SlipScreen {...receiptOf(movement, state).show(state)} />;
}

const leave = () => router.open(SceneKeys.main, {type: 'reset'});

function NoReceipt() {
  useBackFromReceipt(leave);
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar textTitle={translate(LocaleKeys.containers.home.wallet.slip.title)} />
      <Notice
        picture={pictures.iconAcceptOrg}
        message={controlName('receiptFailed')}
        button={translate(LocaleKeys.components.slip.button.bottom)}
        onPress={leave}
      />
    </View>
  );
}
