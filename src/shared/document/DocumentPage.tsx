import {type ReactNode, useMemo, useState} from 'react';
import {Image, View} from 'react-native';
import {useStore} from 'react-redux';
import {serverAddress} from '@/api/client';
import {BottomButtonWhiteBackground} from '@/components/BottomButtonWhiteBackground';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {Button} from '@/components/Button';
import {fitting} from '@/components/fitting';
import {GradientNavBar} from '@/components/GradientNavBar';
import {bankGradient, disabledColours} from '@/components/gradients';
import {Text} from '@/components/Text';
import {useSecondTapGuard} from '@/components/useSecondTapGuard';
import {WebPageView} from '@/components/WebPageView';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {alert} from '@/platform/alert';
import type {RootState} from '@/state/root';
import {Colors} from '@/theme/colors';
import {Metrics, s, sizes} from '@/theme/styles';

export interface Answer {
  text: string;
  onPress: () => void;
  /** Only leads away: possible before the document has loaded, too. */
  leaves?: boolean;
}

export interface DocumentPageProps {
  /** One line, cut at its end; `titleLines` allows more. */
  title?: string;
  titleLines?: number;
  /** Path of the document on the server, as a reply names it. */
  path: string;
  /** The server shows this document only to whom it knows. */
  withToken?: boolean;
  /** Draws a back arrow, for scenes without the router's bar. */
  leftButton?: boolean;
  /** Leads away from a document that does not load; out of the scene when absent. */
  onLeave?: () => void;
  /** Stands between the bar and the document. */
  header?: ReactNode;
  /** What the user ticks before accepting: one line or two. */
  agreement?: readonly string[];
  /** Asks to tick it, in place of the usual text. */
  tickFirst?: string;
  /** Keeps `accept` from being pressed before that; else a press says what is missing. */
  disabledUntilAgreed?: boolean;
  refuse?: Answer;
  accept?: Answer;
  /** Stands below the document, and may heed whether that has loaded. */
  footer?: (hasLoaded: boolean) => ReactNode;
}

/**
 * A document of the server with the answers to it. Nobody can answer what has not loaded, nor accept before ticking
 * the agreement, where there is one.
 */
export function DocumentPage(props: DocumentPageProps) {
  const {title, titleLines = 1, path, withToken, leftButton, onLeave, header, footer} = props;
  const {agreement, tickFirst, disabledUntilAgreed, refuse, accept} = props;
  const store = useStore<RootState>();
  // Several may follow each other in one scene.
  useSecondTapGuard();
  // With the token of the moment: most replies bring a new one, and each would load the document again.
  const address = useMemo(
    () => serverAddress(withToken ? `${path}?token=${store.getState().profile.token}` : path) ?? 'about:blank',
    [path, withToken, store],
  );
  // Kept by the path, so that the next document begins without either.
  const [last, setLast] = useState({path: '', hasLoaded: false});
  const [agreed, setAgreed] = useState<string>();
  // Two lines of Thai, with its vowels above and below, are as high as the bar.
  const largest = titleLines > 1 ? sizes.f5 : sizes.f4;
  const titleRoom = 0.66 * titleLines * Metrics.screen.width;
  const hasFailed = last.path === path && !last.hasLoaded;
  const hasLoaded = last.path === path && last.hasLoaded;
  const hasAgreed = agreed === path;
  const canAccept = hasLoaded && (hasAgreed || !agreement || !disabledUntilAgreed);

  const tryToAccept = () => {
    if (!agreement || hasAgreed) return accept?.onPress();
    alert.show(tickFirst ?? translate(LocaleKeys.containers.register.term_condition.error.please_accept_terms_con));
  };
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar
        leftButton={leftButton}
        // Where the user has texts written larger, the bar grows with its lines.
        styleLongTitle={{minHeight: s.h_navbar.height}}
        renderLongTitle={
          <Text
            role="heading"
            numberOfLines={titleLines}
            style={[s.white, s.tc, {fontSize: Math.max(sizes.f6, fitting(title ?? '', titleRoom, largest))}]}
          >
            {title}
          </Text>
        }
      />
      {header}
      <WebPageView
        address={address}
        title={title ?? ''}
        onLoad={() => setLast({path, hasLoaded: true})}
        onFailure={() => setLast({path, hasLoaded: false})}
        onLeave={onLeave}
      />
      {footer?.(hasLoaded)}
      <View style={[s.bt, s.b__gray]} />
      {agreement && !hasFailed && (
        <View style={[s.flx_row, s.aic, s.ph3, s.pt2]}>
          <Button
            role="checkbox"
            aria-label={agreement.join(' ')}
            aria-checked={hasAgreed}
            onPress={() => setAgreed(hasAgreed ? undefined : path)}
            style={[s.jcc, {width: 44, height: 44}]}
          >
            <Image
              source={hasAgreed ? pictures.iconAccept : pictures.iconUnaccept}
              style={[s.rm_contain, {width: 28, height: 28}]}
            />
          </Button>
          <View style={s.flx_i}>
            {agreement.map((line, place) => (
              <Text key={line} style={place > 0 && {color: Colors.bravik}}>
                {line}
              </Text>
            ))}
          </View>
        </View>
      )}
      {(refuse || accept) && !hasFailed && (
        <View style={[s.flx_row, s.ph3, s.pv2, {gap: 12}]}>
          {refuse && (
            <BottomButtonWhiteBackground
              text={refuse.text}
              disabled={!hasLoaded && !refuse.leaves}
              onPress={refuse.onPress}
              style={[s.flx_i, !hasLoaded && !refuse.leaves && s.o_40]}
            />
          )}
          {accept && (
            <BottomGradientButton
              text={accept.text}
              color={canAccept ? bankGradient.color : disabledColours}
              disabled={!canAccept}
              onPress={tryToAccept}
              style={s.flx_i}
            />
          )}
        </View>
      )}
    </View>
  );
}
