import {Image} from 'react-native';
import {Choice, Choices} from '@/components/Choices';
import {fittingSize, widthOf} from '@/components/fitting';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {window} from '@/platform/window';
import {Colors} from '@/theme/colors';
import {Metrics, s} from '@/theme/styles';
import type {tabs as allTabs, TabId} from './tabs';

interface TabBarProps {
  tabs: readonly (typeof allTabs)[number][];
  selected: TabId;
  onPress: (tab: TabId) => void;
}

const CHOSEN = Colors.bravik;
const OTHER = '#5F6577';

const room = window.isNotchedIPhone ? {height: 87, paddingBottom: 32} : {height: 53};

export function TabBar({tabs, selected, onPress}: TabBarProps) {
  const width = Metrics.screen.width / tabs.length;
  // One size for all words. A long one may reach into the tabs beside it, as far as their own leave room.
  const words = tabs.map(({title}) => widthOf(translate(title)));
  const closest = Math.max(...words.map((word, place) => (word + (words[place + 1] ?? word)) / 2));
  const fontSize = fittingSize(closest, width, 14);
  return (
    <Choices role="tablist" style={[s.flx_row, s.bg_white, {borderTopWidth: 1, borderColor: Colors.bravik}, room]}>
      {tabs.map(({id, title, icon}) => {
        const color = id === selected ? CHOSEN : OTHER;
        return (
          <Choice
            key={id}
            isChosen={id === selected}
            onPress={() => onPress(id)}
            style={[s.flx_i, s.aic, s.jcc, {minWidth: 0}]}
          >
            {/* WebKit doesn't repaint a picture whose tint changes, and a new one comes a moment late: both are there. */}
            {[CHOSEN, OTHER].map(tintColor => (
              <Image
                key={tintColor}
                source={icon}
                style={[s.rm_contain, {width: 24, height: 24, tintColor}, tintColor !== color && {display: 'none'}]}
              />
            ))}
            <Text style={{fontSize, lineHeight: 17, marginHorizontal: -width / 2, color}}>{translate(title)}</Text>
          </Choice>
        );
      })}
    </Choices>
  );
}
