import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/** The looks that the car screens share. */
export const useCarStyles = themedStyles(({ background, typography }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  body: { color: typography.textBody },
  note: { fontSize: FontManager.bage, color: typography.textBody },
  link: { color: typography.textTextLink },
  complete: { color: typography.textComplete },
  grey: { color: typography.textDisable },
  large: { fontSize: FontManager.small },
}));
