import {type ComponentType, useState} from 'react';
import {WebPageView} from '@/components/WebPageView';
import {DocumentPage} from '@/shared/document/DocumentPage';
import {tell} from './told';

/** A page of the service, at the address in the query. */
function ServicePage() {
  return (
    <WebPageView
      address={new URLSearchParams(location.search).get('address') ?? ''}
      title="Points"
      headers={{'x-request-token': 'T1'}}
      script="ReactNativeWebView.postMessage('</script> ran on ' + document.title)"
      messageHosts={['form.localhost']}
      onMessage={(...message) => tell('message', ...message)}
      onLeave={() => tell('leave')}
    />
  );
}

function Terms() {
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

export const pageControls: Record<string, ComponentType> = {servicePage: ServicePage, terms: Terms};
