/*
 * Lists three documents, each row opening a scene of its own. It reads nothing from the store and
 * sends no request.
 */
import {ScrollView, View} from 'react-native';
import {GradientNavBar} from '@/components/GradientNavBar';
import {MeMenuCardList} from '@/components/MeMenuCardList';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {s} from '@/theme/styles';

const {menu, termCondition} = LocaleKeys.containers.me;
const {orvane, user, promptpay} = SceneKeys.termCondition;
/**
 * Pairs the key of a title with the scene it opens. The keys are translated only when the page is
 * drawn, so the titles follow the language of that moment. The scene also serves as the row's
 * React key, so a new row needs a scene that no other row has.
 */
const rows = [
  [termCondition.menu.orvane, orvane],
  [termCondition.menu.user, user],
  [termCondition.menu.promptPay, promptpay],
] as const;

/** Lists the wallet's documents. No page leads here. */
export function TermConditionView() {
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton textTitle={translate(menu.termAndCondition)} />
      <ScrollView>
        {rows.map(([title, scene]) => (
          <MeMenuCardList
            key={scene}
            imageIcon={pictures.termAndConIcon}
            titleMenu={translate(title)}
            action={() => router.open(scene)}
          />
        ))}
      </ScrollView>
    </View>
  );
}
