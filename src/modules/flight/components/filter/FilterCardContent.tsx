import { View } from 'react-native';
import { FontManager } from '@/common/components/Base/FontManager';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/themedStyles';

/** Which leg a filter page is about. */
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
