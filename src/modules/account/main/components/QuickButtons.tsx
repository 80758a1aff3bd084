/*
 * Draws up to two outlined buttons side by side from a small table. One switch governs the whole
 * row, and each button then has its own for being shown and being disabled. Their keys are those
 * of the first two entries of the account menu, so one setting acts on both places.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { openPassport, openProfile } from '../stores/menuRules';

/**
 * The const assertion keeps the icon names as literals, which lets the compiler check them as keys
 * of icon16.
 */
const buttons = [
  { configKey: 'my.account.profile', label: 'account.button.profile', icon: 'profile_16px', open: openProfile },
  { configKey: 'my.account.passport', label: 'account.button.passport', icon: 'passport_16px', open: openPassport },
] as const;

/** The short ways to the profile and the passport. */
export function QuickButtons() {
  const { t } = useTranslation();
  // Comes after the hook, as hooks must run in the same order on every render.
  if (!AppMenuConfigManager.get('top.menu').visible) return null;
  return (
    <View style={styles.row}>
      {buttons.map(({ configKey, label, icon, open }) => {
        // A button that is not visible yields false, which React draws as nothing. The other one
        // keeps its own width and does not stretch over the row.
        const { visible, disable } = AppMenuConfigManager.get(configKey);
        return (
          visible && (
            <Button
              key={configKey}
              type="outline"
              size="medium"
              text={t(label)}
              icon={ImageManager.v2.icon16[icon]}
              iconsize={16}
              disabled={disable}
              onPress={open}
              containerStyle={styles.half}
              style={styles.pill}
              textStyle={styles.label}
            />
          )
        );
      })}
    </View>
  );
}

/**
 * Two halves of 47% leave 6% of the row, and space-between turns that into the gap between them.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  half: { width: '47%' },
  pill: { paddingHorizontal: 6 },
  label: { fontSize: FontManager.textSmall },
});
