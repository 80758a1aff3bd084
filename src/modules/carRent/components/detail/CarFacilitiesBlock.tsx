/*
 * Shows a car's facilities as a wrapping grid of icons with translated texts. The list comes from
 * allData or, when that is absent, from the car selected in the store. As an observer, the block
 * redraws when that selection changes.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { CarIconManager } from '../../managers/CarIconManager';
import type { CarFacility } from '../../models/CarFacility';
import { useCarStyles } from '../useCarStyles';

/**
 * An empty allData counts as given and leaves the grid empty; only null or undefined falls back to
 * the selection.
 */
type Props = {
  /** The facilities of the current selection when absent. */
  allData?: readonly CarFacility[];
  /**
   * Greys the icons and texts; the title keeps its look.
   */
  cancel?: boolean;
};

/** What a car has. */
export const CarFacilitiesBlock = observer(function CarFacilitiesBlock({ allData, cancel }: Props) {
  // Read even when allData is given, because a hook may not be skipped. With no car selected the
  // grid is empty and the title still shows.
  const { carSelected } = useStores().CarRootStore.CarSelectedUIStore;
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  const car = useCarStyles();
  // A facility's key does three jobs: it finds the icon, names the translation and identifies the
  // cell for React, so it must be unique in the list. The value goes in as it is for the text and
  // as a number for the plural form.
  return (
    <View>
      <Title type="normal" text={t('car.rental.detailCar1')} />
      <View style={styles.grid}>
        {(allData ?? carSelected?.facilities ?? []).map(({ key, value }) => (
          <View key={key} style={styles.cell}>
            <SVGBase
              xml={CarIconManager.allFacilitiesImg.get(key)}
              width={20}
              height={20}
              color={cancel ? icon.disable : icon.fillPrimary}
            />
            <Text centered numberOfLines={2} style={[styles.text, cancel && car.grey]}>
              {t(key, { value, count: Number(value) })}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
});

/**
 * At 20% each, five cells fill a row and a sixth starts the next. The cells' top margin sets the
 * rows apart.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '20%', alignItems: 'center', gap: 4, marginTop: 12 },
  text: { maxWidth: '100%', fontSize: FontManager.bage },
});
