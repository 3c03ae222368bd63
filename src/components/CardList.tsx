import {type ReactNode, useMemo} from 'react';
import {FlatList, type StyleProp, View, type ViewStyle} from 'react-native';
import {s, sizes} from '@/theme/styles';
import {listed} from '@/util/objectUtils';
import {RefreshControl} from './RefreshControl';
import {ScrollBody} from './ScrollBody';
import {Text} from './Text';
import {useRowHeights} from './useRowHeights';

export interface CardListProps<Item> {
  /** As the server has sent it: what is no list counts as an empty one. */
  items: readonly Item[] | undefined;
  renderItem: (item: Item, index: number) => ReactNode;
  /** Stands in the middle when there is nothing to list. */
  emptyText: string;
  /** The list has been pulled down. The busy overlay tells of the request that follows. Without it there is no pulling. */
  onRefresh?: () => void;
  /** Rows that touch each other and the edges, in place of cards. */
  dense?: boolean;
  /** It stands over the page's button: its lower edge is shaded for as long as there is more. */
  overButton?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A list, which may be pulled down. Only what is near the window is drawn, however long it is. */
export function CardList<Item>({
  items,
  renderItem,
  emptyText,
  onRefresh,
  dense,
  overButton,
  style,
}: CardListProps<Item>) {
  const rows = useMemo(() => listed(items), [items]);
  const {measure, layoutOf} = useRowHeights();
  // While it is scrolled, the list asks again for rows that stand there already.
  const drawn = new Map<number, ReactNode>();
  const draw = (item: Item, index: number) => {
    if (!drawn.has(index)) drawn.set(index, renderItem(item, index));
    return drawn.get(index);
  };
  return (
    <FlatList
      role={rows.length > 0 ? 'list' : undefined}
      data={rows}
      keyExtractor={(_, index) => String(index)}
      renderItem={({item, index}) => (
        <View role="listitem" onLayout={measure(index)} style={!dense && {paddingBottom: sizes.pa2}}>
          {draw(item, index)}
        </View>
      )}
      getItemLayout={(_, index) => layoutOf(index)}
      initialNumToRender={12}
      windowSize={7}
      ListEmptyComponent={
        <View style={[s.flx_i, s.aic, s.jcc, s.pa3]}>
          <Text role="status" style={[s.f4, s.b, s.tc, s.accent]}>
            {emptyText}
          </Text>
        </View>
      }
      renderScrollComponent={overButton ? props => <ScrollBody {...props} /> : undefined}
      refreshControl={onRefresh && <RefreshControl refreshing={false} onRefresh={onRefresh} />}
      style={[s.flx_i, style]}
      contentContainerStyle={[s.flx_grow, !dense && [s.ph3, s.pt3]]}
    />
  );
}
