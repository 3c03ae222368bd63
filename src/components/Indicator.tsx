import {View} from 'react-native';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';

/** A dot for each element of the list; the current one in the bank's colour. */
export function Indicator({list, index}: {list: readonly unknown[]; index: number}) {
  return (
    <View style={[s.flx_row, s.jcc]}>
      {list.map((_, dot) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place
          key={dot}
          style={{
            width: 10,
            height: 10,
            borderRadius: 5,
            marginHorizontal: 16,
            backgroundColor: dot === index ? Colors.bravik : Colors.orange,
          }}
        />
      ))}
    </View>
  );
}
