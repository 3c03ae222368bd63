import {useState} from 'react';
import {Provider, useSelector} from 'react-redux';
import {applyMiddleware, createStore} from 'redux';
import {CardList} from '@/components/CardList';
import {CardView} from '@/components/CardView';
import {Text} from '@/components/Text';
import {DayList} from '@/shared/days/DayList';
import {useDays} from '@/shared/days/useDays';
import {s} from '@/theme/styles';
import {settle} from '@/workflow/outcomes';
import {tell} from './told';

function Cards() {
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

/** A store whose server knows every day but the 2nd. */
const dayStore = createStore(
  (rows: string[] = [], action: {type: string; rows?: string[]}) => action.rows ?? rows,
  applyMiddleware(() => next => (action: unknown) => {
    const {day, ...request} = action as {type: string; day?: string};
    if (!day) return next(request);
    const isKnown = !day.endsWith('02');
    tell('request', day);
    setTimeout(() => {
      if (isKnown) next({type: 'store', rows: day.endsWith('01') ? [] : [`Paid on ${day}`]});
      settle(request, isKnown ? {kind: 'done'} : {kind: 'failed', message: 'Please try again'});
    }, 100);
  }),
);

function Days() {
  const rows = useSelector((state: string[]) => state);
  const days = useDays({request: day => ({type: 'request', day})});
  return <DayList days={days} items={rows} renderItem={row => <Text>{row}</Text>} emptyText="No history" />;
}

export const listControls = {
  cards: Cards,
  days: () => (
    <Provider store={dayStore}>
      <Days />
    </Provider>
  ),
};
