/*
 * Shows a fixed notice that the requested screen is not there yet, with a way back if there is
 * one. It takes no props: the name it prints comes from the current route, so the same component
 * can be registered under many routes.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';

/** Stands where a screen or a whole feature is still to come. */
export function NotBuiltScreen() {
  const navigation = useNavigation();
  // Printed small under the notice, to tell which route led here.
  const { name } = useRoute();
  const { t } = useTranslation();
  const styles = useStyles();
  // `canGoBack` is false when nothing lies beneath this screen; the button is then left out.
  return (
    <View style={styles.screen}>
      <Text weight="semibold" centered style={styles.title}>
        {t('app.not.built.title')}
      </Text>
      <Text centered>{t('app.not.built.detail')}</Text>
      {navigation.canGoBack() && (
        <Button type="outline" size="medium" text={t('app.not.built.back')} onPress={() => navigation.goBack()} />
      )}
      <Text style={styles.name}>{name}</Text>
    </View>
  );
}

const useStyles = themedStyles(({ background, typography }) => ({
  screen: { flex: 1, justifyContent: 'center', gap: 12, padding: 32, backgroundColor: background.white },
  title: { fontSize: FontManager.small },
  name: { alignSelf: 'center', fontSize: FontManager.bage, color: typography.textPlaceholder },
}));
