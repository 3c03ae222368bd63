/*
 * Sets up a web page of a service, terms to agree to, and a pager of consents. Their callbacks
 * either go to the record that tests read or change local state, which brings up the next thing to
 * show. The consents get a store of their own, whose middleware settles each answer after a short
 * delay while the action itself goes on to the root reducer.
 */
import {type ComponentType, useEffect, useState} from 'react';
import {Provider} from 'react-redux';
import {applyMiddleware, createStore, type Middleware} from 'redux';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {WebPageView} from '@/components/WebPageView';
import {backKey} from '@/platform/backKey';
import {DocumentPage} from '@/shared/document/DocumentPage';
import {DocumentPager} from '@/shared/document/DocumentPager';
import type {Action} from '@/state/defineSlice';
import {rootReducer} from '@/state/root';
import {settle} from '@/workflow/outcomes';
import {tell} from './told';

/** A page of the service, at the address in the query. */
function ServicePage() {
  const [isOpen, setOpen] = useState(true);
  // Without a dependency list this subscribes anew after each render, and what subscribe returns
  // serves as the clean-up of the round before.
  useEffect(() =>
    backKey.subscribe(() => {
      tell('back key');
      return true;
    }),
  );
  if (!isOpen) return <BottomGradientButton text="Open again" onPress={() => setOpen(true)} />;
  return (
    <WebPageView
      address={new URLSearchParams(location.search).get('address') ?? ''}
      title="Points"
      headers={{'x-request-token': 'T1'}}
      script="ReactNativeWebView.postMessage('</script> ran on ' + document.title)"
      messageHosts={['form.localhost']}
      onMessage={(text, origin) => {
        tell('message', text, origin);
        // Just the exact text BACK closes the page; it has been recorded by then, like any other
        // message.
        if (text === 'BACK') setOpen(false);
      }}
      onLeave={() => tell('leave')}
    />
  );
}

function Terms() {
  // Accepting changes only the path, so the same DocumentPage stays mounted and has to turn to the
  // second document. Accepting that one sets the same path and changes nothing.
  const [path, setPath] = useState('/mobile/terms/app');
  return (
    <DocumentPage
      title="Terms and conditions of the wallet, its services and everything else"
      path={path}
      withToken
      leftButton
      agreement={['I have read and agreed to the', 'Term and Conditions']}
      refuse={{text: 'Deny', onPress: () => tell('deny')}}
      accept={{text: 'Accept', onPress: () => setPath('/mobile/terms/user')}}
    />
  );
}

/** Stands for the server, which refuses the first answer. */
const server: Middleware = () => {
  // Counted once per store, across all documents: the first answer fails with "Closed", the second
  // and later ones succeed, whichever document they are for.
  let answers = 0;
  return next => action => {
    const {type, id, isAccepted} = action as Action & {id?: string; isAccepted?: boolean};
    if (type === 'ANSWER') {
      tell('answer', id, isAccepted);
      answers += 1;
      const outcome = answers === 1 ? ({kind: 'failed', message: 'Closed'} as const) : ({kind: 'done'} as const);
      // The timer fires after this function has returned, so the reducer has seen the action
      // before its outcome is settled.
      setTimeout(() => settle(action as Action, outcome), 50);
    }
    return next(action);
  };
};
const store = createStore(rootReducer, applyMiddleware(server));

const consent = (id: string, type: string) => ({
  id,
  type,
  title: `Document ${id}`,
  version: '1',
  url: '/mobile/terms/x',
});

/**
 * Refusing A, the PERMISSION, yields an empty list and so no answer at the server. B and C send an
 * answer whether accepted or refused.
 */
function Consents() {
  return (
    <Provider store={store}>
      <DocumentPager
        pages={[consent('A', 'PERMISSION'), consent('B', 'DATA_CONSENT'), consent('C', 'TERM_CON')]}
        requests={({id, type}, isAccepted) =>
          type === 'PERMISSION' && !isAccepted ? [] : [{type: 'ANSWER', id, isAccepted}]
        }
        onDone={() => tell('done')}
      />
    </Provider>
  );
}

export const pageControls: Record<string, ComponentType> = {
  servicePage: ServicePage,
  terms: Terms,
  consents: Consents,
};
