/*
 * Draws the notice of an empty cart: a picture, a title, a subtitle and a button, centred as one
 * group. It reads no store and does not navigate; the press goes to `onGoHome`, so the page that
 * draws it decides where that leads.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';

export function EmptyCart({ onGoHome }: { onGoHome: () => void }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.whole}>
      <SVGBase xml={ImageManager.v2.commons.cart_empty_illus} width={200} height={200} />
      <Text centered weight="bold" style={styles.title}>
        {t('cart.empty.header.title')}
      </Text>
      <Text centered style={styles.subtitle}>
        {t('cart.empty.header.subtitle')}
      </Text>
      <Button
        type="solid"
        size="large"
        text={t('cart.button.go.home.text')}
        onPress={onGoHome}
        containerStyle={styles.button}
      />
    </View>
  );
}

/**
 * `flex: 1` needs a parent with a height to fill, or there is no room to centre in. The bottom
 * padding of 80 against 32 at the top lifts the group by 24, half the difference. The button is as
 * wide as the picture, 200, and grows with a longer label.
 */
const useStyles = themedStyles(({ typography }) => ({
  whole: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, paddingBottom: 80 },
  title: { marginTop: 16, color: typography.textTextLink },
  subtitle: { fontSize: FontManager.textSmall, color: typography.textBody },
  button: { minWidth: 200, marginTop: 24 },
}));
