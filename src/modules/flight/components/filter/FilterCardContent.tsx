/*
 * Puts a title above a smaller line of flight text. It looks up nothing but its styles, so the
 * caller must pass the title already translated.
 */
import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/** Says which leg a filter page is about. */
export function FilterCardContent({ title, flight }: { title: string; flight: string }) {
  const styles = useStyles();
  return (
    <View>
      <Title type="normal" weight="semibold" text={title} />
      <Text weight="semibold" style={styles.flight}>
        {flight}
      </Text>
    </View>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  flight: { marginLeft: 8, fontSize: FontManager.extraSmall, color: typography.textBody },
}));
