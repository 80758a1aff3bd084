/*
 * Shows a hotel's facilities as a grid of highlights on the page, and all of them by category in a
 * sheet. The grid reads the model it is given and, if there is more to see, passes the page
 * store's opener to `Section`. `HotelContentModalHost` mounts the sheet with the `facilities` of
 * that same model and closes it through the store.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTranslation } from '@/core/locale/useTranslation';
import { useHotelScreen } from '../../hook/useHotelScreen';
import type { FacilityCategory, ModelFacilitiesAndServices } from '../../models/content/ModelFacilitiesAndServices';
import { HotelImageManager } from '../sections/HotelImageManager';
import { IconLine, TICK } from '../sections/IconLine';
import { SectionSheet, type SheetProps } from '../sections/SectionSheet';
import { SheetPanel } from '../sections/WrapItem';
import { STAR } from './GroupCard';
import { type Loading, Section } from './Section';

const TITLE = 'hotel.content.header.facilities';

type Props = Loading & { facilitiesAndServices: ModelFacilitiesAndServices };

export const FacilitiesAndServices = observer(function FacilitiesAndServices({ facilitiesAndServices, isLoad }: Props) {
  const { isVisible, isSeeDetail, facilityHighlights } = facilitiesAndServices;
  const { HotelContentUIStore: page } = useHotelScreen();
  const { t } = useTranslation();
  // No skeleton here: while loading, the section takes no room, just as when there is nothing to
  // show. The return has to stay below the hooks, whose number may not change between renders.
  if (isLoad || !isVisible) return null;
  return (
    <Section title={t(TITLE)} onSeeMore={isSeeDetail ? page.onOpenModalFacilitiesServices : undefined}>
      <View style={styles.grid}>
        {facilityHighlights.map(({ id, name }, place) => (
          <IconLine
            key={String(place)}
            icon={HotelImageManager.get(`hotel.facilities.images.id.${id}`, TICK)}
            style={styles.cell}
          >
            {name}
          </IconLine>
        ))}
      </View>
    </Section>
  );
});

/**
 * One panel per category, in the order of `data`. Keys are positions, so two categories or
 * facilities of the same name do not clash.
 */
export function ModalFacilitiesServices({ data, ...sheet }: SheetProps<readonly FacilityCategory[]>) {
  const { t } = useTranslation();
  return (
    <SectionSheet {...sheet} icon="room" title={t(TITLE)}>
      {data.map(({ imageId, name, itemFacilities }, place) => (
        <View key={String(place)}>
          <View style={styles.category}>
            <SVGBase {...HotelImageManager.get(imageId, STAR)} width={24} height={24} />
            <TextStyled weight="semibold">{t(name)}</TextStyled>
          </View>
          <SheetPanel style={styles.lines}>
            {itemFacilities.map((facility, line) => (
              <TextStyled key={String(line)} size="extraBage">
                {t(facility.name)}
              </TextStyled>
            ))}
          </SheetPanel>
        </View>
      ))}
    </SectionSheet>
  );
}

/**
 * Cells of half the width give two columns: five highlights fill rows of 2, 2 and 1. The space
 * between columns is padding inside the cell, because a column gap on top of 50% + 50% would
 * exceed the row and wrap every cell onto a line of its own.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  cell: { width: '50%', paddingRight: 8 },
  category: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  lines: { gap: 4 },
});
