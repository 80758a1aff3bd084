/*
 * Puts a note in brackets beside the heading, worded by which of the two numbers is above zero.
 */
import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { localeSelectPackage } from '../../../locale/booking';

/** The heading of the counters, with how many may come. */
export function VisitorTitle({ limit, remain }: { limit: number; remain: number }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { visitorLimit, visitorRemain, visitorLimitNremain } = localeSelectPackage;
  const limited = remain > 0 ? visitorLimitNremain : visitorLimit;
  // Limit 10 with 4 remaining names both, and limit 10 with 0 remaining names the limit alone.
  // Limit 0 with 4 remaining names what remains. With both at 0 this is false, and no note is
  // drawn.
  const note = limit > 0 ? limited : remain > 0 && visitorRemain;
  return (
    <View style={styles.row}>
      <Title type="normal" text={t(localeSelectPackage.visitorTitle)} />
      {note && <Text style={styles.note}>({t(note, { limit, remain })})</Text>}
    </View>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  note: { flexShrink: 1, fontSize: FontManager.bage, color: typography.textError },
}));
