import {View} from 'react-native';
import {BottomButtonWhiteBackground} from '@/components/BottomButtonWhiteBackground';
import {controlName} from '@/components/controlNames';
import {ImageBackground} from '@/components/ImageBackground';
import {NavItem} from '@/components/NavItem';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';

interface WaitingProps {
  /** The check has come to nothing: how to go on is up to the user. */
  stopped: boolean;
  onTryAgain: () => void;
  onChangeUser: () => void;
}

/** Stands while the server is asked about a remembered user's device. */
export function Waiting({stopped, onTryAgain, onChangeUser}: WaitingProps) {
  return (
    // The first picture stays until there is something else to show.
    <ImageBackground
      source={stopped ? pictures.bgBravik : pictures.splash}
      style={[s.flx_i, s.jcc, {backgroundColor: Colors.bravik}]}
    >
      {stopped && (
        <View style={s.ph4}>
          <BottomButtonWhiteBackground text={controlName('tryAgain')} onPress={onTryAgain} />
          <NavItem
            text={translate(LocaleKeys.containers.navbar.buttom.change_user)}
            onPress={onChangeUser}
            style={s.mt3}
          />
        </View>
      )}
    </ImageBackground>
  );
}
