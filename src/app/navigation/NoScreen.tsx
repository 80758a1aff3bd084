import { View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { Loading } from '@/common/components/Base/loading/Loading';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import type { Waiting } from '@/common/functions/later';
import { useTranslation } from '@/core/locale/useTranslation';

/** In place of a screen that is still being fetched, or could not be shown. */
export function NoScreen({ again }: Waiting) {
  const { t } = useTranslation();
  const styles = useStyles();
  if (!again) return <Loading />;
  return (
    <View style={styles.screen}>
      <Text centered>{t('app.screen.failed.text')}</Text>
      <Button type="outline" size="medium" text={t('app.screen.failed.again')} onPress={again} />
    </View>
  );
}

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, justifyContent: 'center', gap: 12, padding: 32, backgroundColor: background.white },
}));
