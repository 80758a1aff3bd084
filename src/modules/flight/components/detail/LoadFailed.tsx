/*
 * Fills the space of failed content with an icon, a title, a fixed message and a retry button. The
 * caller names what failed through the title and does the reloading in its handler; this component
 * keeps no state, so the caller also has to take it away once a new attempt starts.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { FontManager } from '@/common/components/Base/FontManager';
import { SVGBase } from '@/common/components/Base/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';

/** In place of what did not load, with the way to ask for it again. */
export function LoadFailed({ title, onRetry }: { title: string; onRetry: () => void }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.column}>
      <SVGBase xml={ImageManager.v2.icon64.Flight_64px_Unavailable} width={64} height={64} />
      <Text weight="bold" centered style={styles.title}>
        {title}
      </Text>
      <Text centered style={styles.message}>
        {t('flight.search.result.failed.message')}
      </Text>
      <Button
        type="outline"
        size="medium"
        text={t('flight.search.result.failed.again')}
        onPress={onRetry}
        containerStyle={styles.again}
      />
    </View>
  );
}

/**
 * The message is capped at 300 wide so that its centred lines stay short on wide screens, and the
 * vertical padding keeps the block clear of its surroundings.
 */
const useStyles = themedStyles(({ typography }) => ({
  column: { alignItems: 'center', gap: 4, paddingVertical: 64 },
  title: { marginTop: 8, fontSize: FontManager.small, color: typography.textPrimary },
  message: { maxWidth: 300, fontSize: FontManager.textSmall, color: typography.textBody },
  again: { marginTop: 16 },
}));
