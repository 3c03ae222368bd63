import {LinearGradient} from 'expo-linear-gradient';
import {useRef, useState} from 'react';
import {ScrollView, type ScrollViewProps, StyleSheet, View} from 'react-native';

/** The part of a page that scrolls over its button. Its lower edge is shaded for as long as there is more to read. */
export function ScrollBody({style, onLayout, onContentSizeChange, onScroll, ...rest}: ScrollViewProps) {
  const [hasMore, setMore] = useState(false);
  const seen = useRef({top: 0, room: 0, height: 0});
  const note = (change: Partial<typeof seen.current>) => {
    const {top, room, height} = Object.assign(seen.current, change);
    setMore(height - room - top > 1 + emptyBelow(rest.contentContainerStyle));
  };
  return (
    <View style={[styles.body, style]}>
      <ScrollView
        scrollEventThrottle={32}
        {...rest}
        onLayout={event => {
          note({room: event.nativeEvent.layout.height});
          onLayout?.(event);
        }}
        onContentSizeChange={(width, height) => {
          note({height});
          onContentSizeChange?.(width, height);
        }}
        onScroll={event => {
          note({top: event.nativeEvent.contentOffset.y});
          onScroll?.(event);
        }}
      />
      {hasMore && (
        <LinearGradient
          colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.16)']}
          style={styles.shade}
          pointerEvents="none"
        />
      )}
    </View>
  );
}

/** The room that a page keeps free under its last line. */
const emptyBelow = (content: ScrollViewProps['contentContainerStyle']) => {
  const {padding, paddingVertical = padding, paddingBottom = paddingVertical} = StyleSheet.flatten(content) ?? {};
  return Number(paddingBottom ?? 0);
};

const styles = StyleSheet.create({
  body: {flexGrow: 1, flexShrink: 1},
  shade: {position: 'absolute', left: 0, right: 0, bottom: 0, height: 12},
});
