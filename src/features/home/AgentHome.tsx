/*
 * Lays out the agent's home screen: the owner's name, the wallet balance beside the card balance,
 * and a single button. It takes no props; the figures come from the store and the balance hook,
 * and the button's action from the hook that also serves the customer's home.
 */
import {View} from 'react-native';
import {useSelector} from 'react-redux';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {useBalance} from '@/shared/account/useBalance';
import {getFullName} from '@/state/profile';
import type {RootState} from '@/state/root';
import {Metrics, s} from '@/theme/styles';
import {Money} from './Figure';
import {HomeButton} from './HomeButton';
import {OwnerRow} from './OwnerRow';
import {useHomeMoves} from './useHomeMoves';

const {menu} = LocaleKeys.containers.home.wallet.home;

export function AgentHome() {
  const name = useSelector((state: RootState) => getFullName(state.profile));
  const balance = useBalance();
  const cardBalance = useSelector((state: RootState) => state.profile.cashcard_number);
  // Only the scan move is taken, although the button carries the top-up picture and words: here a
  // top-up starts by scanning.
  const {scan} = useHomeMoves();
  const {width, height} = Metrics.screen;

  // Each figure gets the other as its like value, so both are sized for the longer number and come
  // out equally large.
  return (
    <>
      <View style={s.bg_white}>
        <OwnerRow name={name} isConfirmed />
        <View style={[s.flx_row, s.pb3]}>
          <Money value={balance} like={cardBalance} picture={pictures.agentWallet} width={width / 2} />
          <Money value={cardBalance} like={balance} picture={pictures.iCash} width={width / 2} />
        </View>
      </View>
      <View style={[s.bg_white, s.mt2, s.aic, s.pt4, {height: height / 1.7}]}>
        <HomeButton picture={pictures.iTransfer} texts={[menu.topup]} onPress={scan} />
      </View>
    </>
  );
}
