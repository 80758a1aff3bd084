/*
 * Draws a check box for accepting the terms next to a link that opens them. It keeps no state: the
 * caller owns isAccept and changes it through onToggleAccept, so opening the terms does not accept
 * them.
 */
import { View } from 'react-native';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import type { TermsProps } from '@/modules/activities/components/booking/confirmation/ActivitiesPriceDetailComfirm';

/** What the traveller agrees to before the booking. */
export function CartTerms({ isAccept, onToggleAccept, closeSheet }: TermsProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  // The sheet is told to close first, then the terms are opened through the deeplink handling.
  const openTerms = () => {
    closeSheet();
    // The locale is appended directly, with no separator, so the configured address has to end
    // where the language code belongs. The result is not awaited.
    void DeeplinkManager.parse(ConfigurationManager.get('app.termcondition.url') + LocaleManager.locale);
  };
  return (
    <View style={styles.row}>
      <CheckBox text={t('tour.confirmation.booking.accept.conditon')} value={isAccept} onPress={onToggleAccept} />
      <Text accessibilityRole="link" underline onPress={openTerms} style={styles.link}>
        {t('tour.confirmation.booking.conditon.text')}
      </Text>
    </View>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 4,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  link: { fontSize: FontManager.extraSmall, color: typography.textTextLink },
}));
