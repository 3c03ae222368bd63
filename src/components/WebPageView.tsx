import {useEffect, useEffectEvent, useState} from 'react';
import {View} from 'react-native';
import {WebPage} from '@/platform/webPage';
import type {WebPageProps} from '@/platform/webPage.types';
import {s} from '@/theme/styles';
import {isServicePage, originOf, pageAddress} from '@/util/pageAddress';
import {BottomButtonWhiteBackground} from './BottomButtonWhiteBackground';
import {BottomGradientButton} from './BottomGradientButton';
import {controlName} from './controlNames';
import {moves} from './moves';
import {ProgressBar} from './ProgressBar';
import {Text} from './Text';

export interface WebPageViewProps extends WebPageProps {
  /** As a reply names it. While it is empty, nothing is loaded. */
  address: string;
  /** Origins that may send messages beside the address's own. */
  messageOrigins?: readonly string[];
  /** Leads away from a page that does not load; out of the scene when absent. */
  onLeave?: () => void;
}

const PATIENCE = 45_000;
/** No page has that much to say; what is longer is meant to choke the client. */
const LONGEST_MESSAGE = 10_000;

/**
 * A web page that fills its box. Headers, scripts and messages are for the service's own pages alone, and messages
 * count only while the page in the box is of the address's origin or of one in `messageOrigins`.
 */
export function WebPageView({address, messageOrigins = [], onLeave = () => moves.pop(), ...rest}: WebPageViewProps) {
  const {title, headers, script, onMessage, onLoad, onFailure} = rest;
  const [attempt, setAttempt] = useState(0);
  // Once a page has come, it is left in sight while it leads on to others.
  const [last, setLast] = useState({visit: '', hasLoaded: false});
  const visit = `${attempt} ${address}`;
  const state = last.visit !== visit ? 'loading' : last.hasLoaded ? 'loaded' : 'failed';

  const isGiven = Boolean(headers || script || onMessage);
  const checked = isGiven && !isServicePage(address) ? undefined : pageAddress(address);

  const fail = useEffectEvent(() => {
    setLast({visit, hasLoaded: false});
    onFailure?.();
  });
  useEffect(() => {
    if (state !== 'loading' || !address) return;
    const timer = setTimeout(fail, checked ? PATIENCE : 0);
    return () => clearTimeout(timer);
  }, [state, address, checked]);

  if (state === 'failed') {
    return (
      <View style={[s.flx_i, s.bg_white]}>
        <View style={[s.flx_i, s.jcc, s.ph3]}>
          <Text role="alert" style={[s.f4, s.tc]}>
            {controlName('pageFailed')}
          </Text>
        </View>
        {checked && (
          <BottomGradientButton
            text={controlName('tryAgain')}
            onPress={() => setAttempt(attempt + 1)}
            style={[s.mh3, s.mb2]}
          />
        )}
        <BottomButtonWhiteBackground text={controlName('leave')} onPress={onLeave} style={[s.mh3, s.mb3]} />
      </View>
    );
  }
  return (
    <View style={[s.flx_i, s.bg_white]}>
      {checked && (
        <WebPage
          key={visit}
          {...rest}
          address={checked}
          title={title}
          onMessage={
            onMessage &&
            ((text, origin) => {
              const isHeard = origin === originOf(checked) || messageOrigins.includes(origin);
              if (isHeard && text.length <= LONGEST_MESSAGE) onMessage(text, origin);
            })
          }
          onLoad={() => {
            setLast({visit, hasLoaded: true});
            onLoad?.();
          }}
          onFailure={fail}
        />
      )}
      {state === 'loading' && (
        <View
          role="progressbar"
          aria-label={controlName('loading')}
          style={[s.absolute_fill, s.aic, s.jcc, s.bg_white]}
        >
          <ProgressBar progressing size="small" style={[s.w3, s.h3, s.rm_contain, s.tint_accent]} />
        </View>
      )}
    </View>
  );
}
