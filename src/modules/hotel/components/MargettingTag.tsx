/*
 * Draws an offer's label on a red to orange pill with a flame over its left end. The flame is
 * placed absolutely, so it takes no part in the layout and the pill's padding has to leave room
 * for it.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { GradientColor } from '@/common/components/Base/GradientColor';
import { Text } from '@/common/components/Base/Text';
import { useTranslation } from '@/core/locale/useTranslation';

/**
 * The gradient runs from left to right, as only `x` differs between start and end, and reaches its
 * last colour at 90% of the width.
 */
const GLOW = { colors: ['#FF2F2F', '#FD7B32'], locations: [0, 0.9], start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

const FireIcon = () => (
  <Svg width={17} height={23} viewBox="0 0 17 23" style={styles.flame}>
    <Path
      d="M8 .5c1 4 8 7 8 14a7.5 7.5 0 0 1-15 0C1 11.5 2.5 9.5 3.5 8c.3 1.5 1 2.2 1.7 2.5C4.7 6.5 5.5 3 8 .5z"
      fill="#FF9A2E"
      stroke="#E81E1E"
    />
    <Path d="M8.7 10.5c1 2.7 4 4.2 4 7a4.2 4.2 0 0 1-8.4 0c0-2.8 3.4-3.7 4.4-7z" fill="#FFE14D" />
  </Svg>
);

/** A hotel's or a rate's offer; `text` is a label key. */
export function MargettingTag({ text }: { text: string }) {
  const { t } = useTranslation();
  return (
    <View style={styles.tag}>
      <GradientColor gradient={GLOW} style={styles.pill}>
        <Text weight="semibold" numberOfLines={1} style={styles.text}>
          {t(text)}
        </Text>
      </GradientColor>
      <FireIcon />
    </View>
  );
}

/**
 * The flame covers 4 to 4 + 17 = 21 from the left, so a left padding of 24 keeps the text 3 clear
 * of it.
 */
const styles = StyleSheet.create({
  tag: { alignSelf: 'flex-start', maxWidth: '100%' },
  pill: { height: 24, justifyContent: 'center', paddingLeft: 24, paddingRight: 12, borderRadius: 12 },
  text: { fontSize: 12, color: '#FFFFFF' },
  flame: { position: 'absolute', top: -3, left: 4 },
});
