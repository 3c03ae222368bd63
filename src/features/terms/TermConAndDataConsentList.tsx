/*
 * Shows the consents of the user or of the shop as a numbered list, each leading to its document.
 * The same `refresh` runs when the page appears, when the user comes back to it and when the list
 * is pulled, so the store is filled anew each time.
 */
import {useEffect, useEffectEvent} from 'react';
import {View} from 'react-native';
import {useSelector} from 'react-redux';
import {CardList} from '@/components/CardList';
import {GradientNavBar} from '@/components/GradientNavBar';
import {ProfileSettingsHomeButton} from '@/components/ProfileSettingsHomeButton';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {SceneProps} from '@/navigation/sceneProps';
import {useFront} from '@/navigation/useFront';
import type {RootState} from '@/state/root';
import {type DataConsent, TermandconditionActions} from '@/state/termandcondition';
import {s} from '@/theme/styles';
import {useRequest} from '@/workflow/useRequest';

const {view} = SceneKeys.settings.manageTermconAndDataconsent;

/**
 * Turns the server's names into the props of the document's page. These are copies from the moment
 * of opening, so a later change in the store doesn't reach that page by itself.
 */
const open = ({label, group_name, version, is_accept, url, type}: DataConsent) =>
  router.open(view, {label, groupName: group_name, version, isAccept: is_accept, url, typed: type});

/** What the user, or their shop, has agreed to and may agree to. */
export function TermConAndDataConsentList({titleHearder, isMerchant}: SceneProps['termconAndDataconsentList']) {
  // User and shop share this one place in the store; `isMerchant` decides only which of the two
  // requests fills it.
  const consents = useSelector((state: RootState) => state.termandcondition.data_consent);
  const {outcome, ask} = useRequest(TermandconditionActions.termAndConditionClearSuccess);

  const refresh = () =>
    ask(
      isMerchant
        ? TermandconditionActions.termAndConditionAndDataConsentMerchantGetList()
        : TermandconditionActions.termAndConditionAndDataConsentGetList(),
    );
  // Whoever comes back from a document may have changed it.
  useFront({onReturn: refresh});
  const begin = useEffectEvent(refresh);
  useEffect(() => begin(), []);

  // Numbers start at 1, so the first consent reads "1. " and its label, or just "1. " without one.
  // A failure is told through the text for an empty list.
  return (
    <View style={[s.flx_i, s.bg_gray_light]}>
      <GradientNavBar textTitle={titleHearder} />
      <CardList
        dense
        items={consents}
        renderItem={(consent, place) => (
          <ProfileSettingsHomeButton text={`${place + 1}. ${consent.label ?? ''}`} onPress={() => open(consent)} />
        )}
        emptyText={outcome.kind === 'failed' ? outcome.message : ''}
        onRefresh={refresh}
      />
    </View>
  );
}
