/*
 * Lays out the customer's home screen: owner, balance and points, then six buttons, then the
 * banners. It takes no props and keeps no state. Names and figures are read from the store, so a
 * refresh reaches them without passing through the parent, and each press goes to one of the moves
 * that a single hook supplies.
 */
import {View} from 'react-native';
import {useSelector} from 'react-redux';
import {Button} from '@/components/Button';
import {Icon} from '@/components/Icon';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {ownName} from '@/shared/account/ownName';
import {useBalance} from '@/shared/account/useBalance';
import type {RootState} from '@/state/root';
import {Colors} from '@/theme/colors';
import {Metrics, s, sizes} from '@/theme/styles';
import {Figure, Money} from './Figure';
import {HomeBanners} from './HomeBanners';
import {HomeButton} from './HomeButton';
import {OwnerRow} from './OwnerRow';
import {useHomeMoves} from './useHomeMoves';

const {label, menu} = LocaleKeys.containers.home.wallet.home;

export function CustomerHome() {
  const name = useSelector(ownName);
  const {status, point} = useSelector((state: RootState) => state.profile);
  const balance = useBalance();
  const moves = useHomeMoves();
  const {width} = Metrics.screen;

  // The balance gets seven tenths of the width and the points three, which fills the row. A button
  // is a quarter of the width on each side, so with the side padding three fit in a row and six
  // wrap into two. On a width of 400 the rows take 200 of the 250 that width / 1.6 gives.
  return (
    <>
      <View style={s.bg_white}>
        <OwnerRow name={name} isConfirmed={status === 'APPROVED'} />
        <View style={[s.flx_row, s.pb3]}>
          <Money value={balance} picture={pictures.iCash} width={width * 0.7} />
          <Button onPress={moves.openPoints} style={{borderLeftWidth: 1, borderColor: '#e1e8ee'}}>
            <Figure
              title={translate(label.point)}
              value={point}
              after={<Icon name="angle-right" style={[s.f5, {color: Colors.bravik}]} />}
              width={width * 0.3}
              size={sizes.f4}
            />
          </Button>
        </View>
      </View>
      <View style={[s.flx_row, s.flx_wrap, s.ph2, s.mt2, s.bg_white, styles.buttons, {height: width / 1.6}]}>
        <HomeButton picture={pictures.iQrcode} texts={[menu.myqr, menu.myqrSub]} onPress={moves.requestMoney} />
        <HomeButton picture={pictures.iTransfer} texts={[menu.transfer]} onPress={moves.transfer} />
        <HomeButton picture={pictures.iScan} texts={[menu.scan]} onPress={moves.scan} />
        <HomeButton
          small
          picture={pictures.iPayBill}
          texts={[menu.paybill_mobile, menu.paybill_mobile_sub]}
          onPress={moves.payBill}
        />
        <HomeButton small picture={pictures.iTopup} texts={[menu.topup, menu.topup_sub]} onPress={moves.topUp} />
        <HomeButton picture={pictures.iLoan} texts={[menu.loan, menu.loanSub]} onPress={moves.borrow} />
      </View>
      <HomeBanners />
    </>
  );
}

/**
 * Shares the height that the two rows leave over: with 50 spare, about 17 goes above, between and
 * below them.
 */
const styles = {buttons: {justifyContent: 'space-evenly', alignContent: 'space-evenly'}} as const;
