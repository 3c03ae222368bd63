import {useEffect, useEffectEvent, useState} from 'react';
import {View} from 'react-native';
import {WebPage} from '@/platform/webPage';
import type {WebPageProps} from '@/platform/webPage.types';
import {s} from '@/theme/styles';
import {isServicePage, pageAddress, speaksFor} from '@/util/pageAddress';
import {BottomButtonWhiteBackground} from './BottomButtonWhiteBackground';
import {BottomGradientButton} from './BottomGradientButton';
import {controlName} from './controlNames';
import {moves} from './moves';
import {ProgressBar} from './ProgressBar';
import {Text} from './Text';

interface WebPageViewProps extends WebPageProps {
  /** As a reply names it. While it is empty, nothing is loaded. */
  address: string;
  /** Hosts of other sites that the page leads to and whose messages count as well. */
  messageHosts?: readonly string[];
  /** Leads away from a page that does not load; out of the scene when absent. */
  onLeave?: () => void;
}

/** How long a page may take, and after which time the user is shown a way out. */
const PATIENCE = 45_000;
const SOON = 8_000;
/** No page has that much to say; what is longer is meant to choke the client. */
const LONGEST_MESSAGE = 10_000;

function Loading({onLeave}: {onLeave: () => void}) {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), SOON);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={[s.absolute_fill, s.bg_white]}>
      <View role="progressbar" aria-label={controlName('loading')} style={[s.flx_i, s.aic, s.jcc]}>
        <ProgressBar progressing size="small" style={[s.w3, s.h3, s.rm_contain, s.tint_accent]} />
      </View>
      {isSlow && <BottomButtonWhiteBackground text={controlName('leave')} onPress={onLeave} style={[s.mh3, s.mb3]} />}
    </View>
  );
}

/**
 * A web page that fills its box. Headers, scripts and messages are for the service's own pages alone, and messages
 * count only while the page in the box is of the address's origin or of a host in `messageHosts`.
 */
export function WebPageView({address, messageHosts = [], onLeave = () => moves.pop(), ...rest}: WebPageViewProps) {
  const {headers, script, onMessage, onLoad, onFailure} = rest;
  const [attempt, setAttempt] = useState(0);
  // Once a page has come, it is left in sight while it leads on to others.
  const [last, setLast] = useState({visit: '', hasLoaded: false});
  const visit = `${attempt} ${address}`;
  const state = last.visit !== visit ? 'loading' : last.hasLoaded ? 'loaded' : 'failed';

  const isGiven = Boolean(headers || script || onMessage);
  const checked = isGiven && !isServicePage(address) ? undefined : pageAddress(address);

  const hear = (text: string, origin: string) => {
    if (text.length <= LONGEST_MESSAGE && speaksFor(address, origin, messageHosts)) onMessage?.(text, origin);
  };
  const fail = () => {
    setLast({visit, hasLoaded: false});
    onFailure?.();
  };
  const giveUp = useEffectEvent(fail);
  useEffect(() => {
    if (state !== 'loading' || !address) return;
    const timer = setTimeout(giveUp, checked ? PATIENCE : 0);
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
          onMessage={onMessage && hear}
          onLoad={() => {
            setLast({visit, hasLoaded: true});
            onLoad?.();
          }}
          onFailure={fail}
        />
      )}
      {state === 'loading' && <Loading onLeave={onLeave} />}
    </View>
  );
}
