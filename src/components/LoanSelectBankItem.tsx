/*
 * Keeps its tick in local state, unticked at first, and flips it at each press; the parent passes
 * an account number and hears nothing back. Picture, colour and the state read out by a screen
 * reader follow from that one flag.
 */
import {useState} from 'react';
import {Image} from 'react-native';
import {pictures} from '@/img/pictures';
import {s} from '@/theme/styles';
import {Button} from './Button';
import {Text} from './Text';

/** A bank account with a tick, which a tap sets and takes away. */
export function LoanSelectBankItem({accountNumber}: {accountNumber: string}) {
  const [isAccept, setAccept] = useState(false);
  // Shared by border and text, so that both change with the tick.
  const color = isAccept ? '#1E51CA' : '#7A7A7B';
  return (
    <Button
      role="checkbox"
      aria-checked={isAccept}
      onPress={() => setAccept(!isAccept)}
      style={[s.flx_row, s.aic, s.pv2, {borderRadius: 10, borderWidth: 1, borderColor: color}]}
    >
      <Image
        source={isAccept ? pictures.iconAccept : pictures.iconUnaccept}
        style={[s.rm_contain, {width: '20%', height: 28}]}
      />
      <Text style={[s.flx_i, {color}]}>หมายเลขบัญชี : {accountNumber}</Text>
    </Button>
  );
}
