/*
 * Draws two lists of requests to pay with one `List` and one `Card`; a `Kind` holds what differs
 * between them. Either list sends the same request when it appears and on a refresh, but draws
 * what the slice `requestToPay` holds rather than the answer itself. Entries kept from before are
 * therefore visible while a new answer is awaited, and stay when it fails.
 */
import {useEffect, useEffectEvent} from 'react';
import {View} from 'react-native';
import {useSelector} from 'react-redux';
import {Button} from '@/components/Button';
import {CardList} from '@/components/CardList';
import {cardLook} from '@/components/cardLook';
import {FittedText} from '@/components/FittedText';
import {NotLoaded} from '@/components/NotLoaded';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {type LocaleKey, LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {slipTime} from '@/slips/slipDetail';
import {RequestToPayActions, type RequestToPayEntry} from '@/state/requestToPay';
import type {RootState} from '@/state/root';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {formatDatefromLanguage} from '@/util/dates';
import {AlertUtils} from '@/util/device/alertUtils';
import {displayText} from '@/util/displayText';
import {formatComma, toText} from '@/util/formatter';
import {useRequest} from '@/workflow/useRequest';

const {row, label} = LocaleKeys.containers.request_to_pay.request_to_pay_list;

interface Kind {
  /**
   * Used directly as the selector of `useSelector`, so it has to return the array that the slice
   * holds: one built anew on each call would count as a change every time.
   */
  entries: (state: RootState) => readonly RequestToPayEntry[];
  /** Who is on the other side of the request. */
  other: (entry: RequestToPayEntry) => [caption: LocaleKey, name: string];
  /** Long values may take more than a line. */
  wraps?: boolean;
  /** What a press on a request that is still open does. */
  open?: (entry: RequestToPayEntry) => void;
}

const made: Kind = {
  entries: ({requestToPay}) => requestToPay.rtp_request,
  other: ({toName}) => [row.payer, toName],
};
const waiting: Kind = {
  entries: ({requestToPay}) => requestToPay.rtp_payment,
  other: ({fromName}) => [row.sender, fromName],
  wraps: true,
  // The names turn round here: the request came from the one who is to get the money, so `from`
  // becomes the payee, and `to`, the user, becomes the payer.
  open: ({requestId, toWalletId, toName, fromWalletId, fromName, amount, note, editable, ref1, ref2}) =>
    router.open(SceneKeys.requestToPay.info, {
      transaction_id: requestId,
      payer_w: toWalletId,
      payer_n: toName,
      payee_w: fromWalletId,
      payee_n: fromName,
      total: amount,
      note,
      editable,
      ref_no1: ref1,
      ref_no2: ref2,
      type: 'push-or-pop',
    }),
};

/** The requests to pay that the user has made. */
export const RequestToPayList = () => <List kind={made} />;

/** Those that others have sent to the user, who pays the open ones from here. */
export const RequestToPayListWait = () => <List kind={waiting} />;

function List({kind}: {kind: Kind}) {
  const entries = useSelector(kind.entries);
  const {outcome, ask} = useRequest(RequestToPayActions.requestToPayClearSuccess, {fills: true});
  const isEmpty = entries.length === 0;
  // Serves the first load, a refresh and the button of `NotLoaded`. A failure is told in one place
  // only: by an alert over the entries that are still shown, or, with no entries, by the page that
  // takes the place of the list.
  const load = () =>
    ask(RequestToPayActions.requestToPayGetList(), undefined, ({message}) => {
      // An empty page has room to say it.
      if (!isEmpty) AlertUtils.alertWithoutCancel(message);
    });
  // As an effect event, `load` can be left out of the dependencies. It is made anew on each
  // render, and as a dependency it would send the request again after each one.
  const begin = useEffectEvent(load);
  useEffect(() => begin(), []);

  if (isEmpty && outcome.kind === 'failed') return <NotLoaded reason={outcome.message} onTryAgain={load} />;
  return (
    <CardList
      items={entries}
      renderItem={entry => <Card entry={entry} kind={kind} />}
      // "Nothing there" is said once the server has said so.
      emptyText={outcome.kind === 'done' ? translate(label.no_list) : ''}
      onRefresh={load}
      style={s.bg_gray}
    />
  );
}

/** Two columns of text have to share a narrow card. */
const small = {fontSize: 15, lineHeight: 21, color: Colors.muted};
/**
 * The keys are in capitals because `Card` turns the status into capitals before it looks here:
 * "paid" becomes "PAID" and gives '#37C30E'. A status without an entry falls back to '#BF0606'.
 */
const colours: Partial<Record<string, string>> = {PENDING: Colors.bravik, PAID: '#37C30E'};

function Card({entry, kind}: {entry: RequestToPayEntry; kind: Kind}) {
  const {createAt, amount, status, requestId, expiryDate} = entry;
  const {transactionDate, transactionTime} = slipTime(createAt);
  const colour = colours[toText(status).toUpperCase()] ?? '#BF0606';
  const sum = `${formatComma(amount)} ${translate(row.baht)}`;
  // The captions serve as React keys below, so no two lines of a card may have the same one.
  const lines = [
    kind.other(entry),
    [row.request_id, requestId],
    [row.expiry_date, formatDatefromLanguage(expiryDate)],
  ] as const;
  const content = (
    <>
      <Text style={small}>{`${translate(row.request_date)} ${transactionDate} ${transactionTime}`}</Text>
      <View style={[s.flx_row, s.mt1, {gap: 8}]}>
        <View style={s.flx_i}>
          <View style={[s.flx_row, s.aic, {gap: 6}]}>
            <View style={{width: 10, height: 10, borderRadius: 5, backgroundColor: colour}} />
            <View style={s.flx_i}>
              <FittedText style={[s.f4, s.fw6]}>{sum}</FittedText>
            </View>
          </View>
          <Text style={small}>{`${translate(row.status)} : ${displayText(status)}`}</Text>
        </View>
        <View style={{width: '55%'}}>
          {lines.map(([caption, value]) => (
            <Text key={caption} numberOfLines={kind.wraps ? undefined : 1} style={small}>
              {`${translate(caption)} : ${displayText(value)}`}
            </Text>
          ))}
        </View>
      </View>
    </>
  );
  const look = [s.bg_white, s.pa2, cardLook(), {borderWidth: 1, borderColor: colour}];
  const {open} = kind;
  // A card is a button only if its kind has an `open` and the request is still pending. Those of
  // `made` have none and are plain views whatever their status.
  if (!open || status !== 'PENDING') return <View style={look}>{content}</View>;
  return (
    <Button onPress={() => open(entry)} style={look}>
      {content}
    </Button>
  );
}
