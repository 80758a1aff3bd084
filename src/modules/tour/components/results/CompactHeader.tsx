import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL, NAVBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';

/** What the list was searched for, in one row, while it is scrolled. */
export const CompactHeader = observer(function CompactHeader() {
  const { searchWhere, searchedMonths } = useStores().TourRootStore.TourSearchUIStore;
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View aria-hidden style={styles.bar}>
      <SVGBase xml={ImageManager.commons.menu_tour} width={40} height={40} />
      <View style={styles.texts}>
        <Text weight="bold" numberOfLines={1} style={styles.place}>
          {searchWhere?.title || '-'}
        </Text>
        <Text numberOfLines={1} style={styles.months}>
          {searchedMonths.subMonthYearTH.join(', ') || t('tour.all.month')}
        </Text>
      </View>
    </View>
  );
});

const useStyles = themedStyles(({ background, typography }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: NAVBAR_HEIGHT,
    paddingHorizontal: MAIN_PADDINGHORIZONTAL,
    backgroundColor: background.white,
    boxShadow: '0px 2px 4px rgba(0, 0, 0, 0.08)',
  },
  texts: { flex: 1 },
  place: { marginVertical: 0, color: typography.textButton },
  months: { marginVertical: 0, fontSize: FontManager.bage, color: typography.textBody },
}));
