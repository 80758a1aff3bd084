import { memo, useEffect } from 'react';
import { ActivityIndicator, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Tag } from '@/common/components/Base/Tag';
import { Text } from '@/common/components/Base/Text';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useAnnounced } from '@/common/functions/hook/useAnnounced';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { scrollByMouse } from '@/platform/screen/mouseScroll';

type FilterChip = {
  value?: string;
  /** Shown while `value` is empty. */
  placeholder?: string;
  onPress?: () => void;
  /** Grey: the filter is as it was at first. */
  isInfomation?: boolean;
  /** The chip opens nothing, and so has no arrow. */
  disableIcon?: boolean;
};

type Props = {
  filterList: readonly FilterChip[];
  /** The number of results is not known yet. */
  loading?: boolean;
  /** None when the results did not load. */
  totalValue?: number;
  style?: StyleProp<ViewStyle>;
};

/** The strip over a list of results: how many there are, and the filters. */
export function Filter({ filterList, loading, totalValue, style }: Props) {
  const styles = useStyles();
  const { icon } = useTheme().color;
  const { t } = useTranslation();
  useEffect(scrollByMouse, []);
  const isCounted = !loading && totalValue !== undefined;
  useAnnounced(isCounted ? `${t('flight.search.result')}: ${totalValue}` : undefined);
  return (
    <View style={[styles.strip, style]}>
      <View style={styles.head}>
        <SVGBase xml={ImageManager.v2.icon24.Filter_24px} width={24} height={24} color={icon.fillPrimary} />
        <Text weight="bold" style={styles.title}>
          {t('flight.search.result')}
        </Text>
        <View style={styles.count}>
          {loading && (
            // The app's own animation starts with a jerk, and the list under this strip may be moving.
            <ActivityIndicator size={24} color={icon.fillPrimary} accessibilityLabel={t('loading.page.text')} />
          )}
          {isCounted && <Text style={styles.countText}>{`(${totalValue})`}</Text>}
        </View>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {filterList.map((chip, index) => (
          <Chip key={chip.placeholder || index} {...chip} />
        ))}
      </ScrollView>
    </View>
  );
}

const Chip = memo(function Chip({ value, placeholder, onPress, isInfomation, disableIcon }: FilterChip) {
  return (
    <Tag
      text={value || placeholder}
      mode={isInfomation || !value ? 'information' : 'positive'}
      iconRight={disableIcon ? undefined : ImageManager.v2.icon16.Down_S_16px}
      onPress={onPress}
      style={useStyles().chip}
    />
  );
});

const useStyles = themedStyles(({ background, typography }) => ({
  // Not centred: the chips' row is as high as the strip, since on phones it cuts off what reaches beyond it.
  strip: {
    flexDirection: 'row',
    height: 40,
    paddingLeft: MAIN_PADDINGHORIZONTAL,
    backgroundColor: background.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', paddingRight: 8 },
  title: { marginLeft: 6, color: typography.textPrimary },
  // The count is as wide for a busy mark as for three digits, so that the chips stay where they are.
  count: { minWidth: 34, marginLeft: 4 },
  countText: { color: typography.textBody },
  chips: { alignItems: 'center', paddingRight: 8 },
  chip: { marginRight: 8, paddingHorizontal: 8 },
}));
