import {Image, View} from 'react-native';
import {Button} from '@/components/Button';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {window} from '@/platform/window';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import type {tabs as allTabs, TabId} from './tabs';

interface TabBarProps {
  tabs: readonly (typeof allTabs)[number][];
  selected: TabId;
  onPress: (tab: TabId) => void;
}

const room = window.isNotchedIPhone ? {height: 87, paddingBottom: 32} : {height: 53};

export function TabBar({tabs, selected, onPress}: TabBarProps) {
  return (
    <View style={[s.flx_row, s.bg_white, {borderTopWidth: 1, borderColor: Colors.bravik}, room]}>
      {tabs.map(({id, title, icon}) => {
        const color = id === selected ? Colors.bravik : '#5F6577';
        return (
          <Button
            key={id}
            aria-selected={id === selected}
            onPress={() => onPress(id)}
            style={[s.flx_i, s.aic, s.jcc, {minWidth: 0}]}
          >
            <Image source={icon} style={[s.rm_contain, {width: 24, height: 24, tintColor: color}]} />
            <Text numberOfLines={1} style={{fontSize: 14, color}}>
              {translate(title)}
            </Text>
          </Button>
        );
      })}
    </View>
  );
}
