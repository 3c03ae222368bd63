import {LinearGradient} from 'expo-linear-gradient';
import {useRef, useState} from 'react';
import {ScrollView, type ScrollViewProps, StyleSheet, View} from 'react-native';

/** The part of a page that scrolls over its button. Its lower edge is shaded for as long as there is more to read. */
export function ScrollBody({style, ...rest}: ScrollViewProps) {
  const [hasMore, setMore] = useState(false);
  const seen = useRef({top: 0, room: 0, height: 0});
  const note = (change: Partial<typeof seen.current>) => {
    const {top, room, height} = Object.assign(seen.current, change);
    setMore(height - room - top > 1);
  };
  return (
    <View style={[styles.body, style]}>
      <ScrollView
        {...rest}
        scrollEventThrottle={32}
        onLayout={({nativeEvent}) => note({room: nativeEvent.layout.height})}
        onContentSizeChange={(_, height) => note({height})}
        onScroll={({nativeEvent}) => note({top: nativeEvent.contentOffset.y})}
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

const styles = StyleSheet.create({
  body: {flexGrow: 1, flexShrink: 1},
  shade: {position: 'absolute', left: 0, right: 0, bottom: 0, height: 12},
});
