/*
 * Sets up a card list, a list by days and a payment code so that each can be driven alone in a
 * page. The cards and the code live on local state. The days run on a small store of their own
 * whose middleware plays the server: it takes a request for a day, stores the rows after a delay
 * and then settles the request.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {Provider, useSelector} from 'react-redux';
import {applyMiddleware, createStore} from 'redux';
import {CardList} from '@/components/CardList';
import {CardView} from '@/components/CardView';
import {QrCode} from '@/components/QrCode';
import {Text} from '@/components/Text';
import {TextInput} from '@/components/TextInput';
import {pictures} from '@/img/pictures';
import {DayList} from '@/shared/days/DayList';
import {useDays} from '@/shared/days/useDays';
import {s} from '@/theme/styles';
import {encode} from '@/util/qrCode';
import {settle} from '@/workflow/outcomes';
import {tell} from './told';

function Cards() {
  // A refresh goes from 2000 rows to none, which calls for the empty text, then to 20, then to
  // none again.
  const [count, setCount] = useState(2000);
  return (
    <CardList
      items={Array.from({length: count}, (_, index) => `Row ${index + 1}`)}
      renderItem={row => (
        <CardView style={s.pa3}>
          <Text>{row}</Text>
        </CardView>
      )}
      emptyText="No rows"
      onRefresh={() => setCount(count ? 0 : 20)}
    />
  );
}

/**
 * The reducer lays the fields of an action over this state, so the actions must use these very
 * names.
 */
interface DayState {
  rows: string[];
  chosen?: string;
  loaded?: string;
  progress: {fetching: boolean};
}

/** A store whose server knows every day but the 2nd. */
const dayStore = createStore(
  (state: DayState = {rows: [], progress: {fetching: false}}, {type, ...given}: {type: string}) => ({
    ...state,
    ...given,
  }),
  applyMiddleware(() => next => (action: unknown) => {
    const {day, ...request} = action as {type: string; day?: string};
    if (!day) return next(request);
    // The end of the day decides: 02 fails and leaves the earlier rows standing, 01 succeeds
    // without rows, and another day brings one row.
    const isKnown = !day.endsWith('02');
    tell('request', day);
    setTimeout(() => {
      // The rows are stored before the request is settled, so whoever waits for the outcome finds
      // them in the state.
      if (isKnown) next({type: 'store', loaded: day, rows: day.endsWith('01') ? [] : [`Paid on ${day}`]});
      settle(request, isKnown ? {kind: 'done'} : {kind: 'failed', message: 'Please try again'});
    }, 100);
  }),
);

function Days() {
  const rows = useSelector((state: DayState) => state.rows);
  const days = useDays({
    request: day => ({type: 'request', day}),
    choose: chosen => ({type: 'choose', chosen}),
    chosen: state => (state as unknown as DayState).chosen,
    loaded: state => (state as unknown as DayState).loaded,
  });
  return <DayList days={days} items={rows} renderItem={row => <Text>{row}</Text>} emptyText="No history" />;
}

/** A code to receive money with, as long as the name that is typed. */
function Code() {
  const [name, setName] = useState('');
  // The name goes in twice, as merchant and as city, and the code is made anew with each key
  // typed.
  const {data} = encode({
    pointOfInitiation: '11',
    merchantAccPromptpay: {ewalletId: '001234567890123'},
    promptPayBillPayment: {},
    merchant: {mcc: '5651', countryCode: 'TH', merchantName: name, merchantCity: name},
    transaction: {transactionAmount: '9999999.99', transactionCurrency: '764'},
    additionalData: {},
  });
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <TextInput aria-label="Name" value={name} onChangeText={setName} />
      <QrCode text={data} size={213} logo={pictures.thaiQRPaymentLogo} logoSize={213 / 4} />
    </View>
  );
}

export const listControls = {
  cards: Cards,
  code: Code,
  // The store is made outside the component, so its rows outlast a control that is taken down and
  // shown again.
  days: () => (
    <Provider store={dayStore}>
      <Days />
    </Provider>
  ),
};
