/*
 * Shows the highlighted landmarks as a page section, and the grouped landmarks in a sheet. The
 * section's "see more" calls the page store's onOpenModalLandmarks; rows in both views come from
 * PlaceRows, directly or through PlacesSheet.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/core/locale/useTranslation';
import { useHotelScreen } from '../../hook/useHotelScreen';
import type { ModelLocalInformation, PlaceGroup } from '../../models/content/ModelLocalInformation';
import type { SheetProps } from '../sections/SectionSheet';
import { PlaceRows, PlacesSheet } from './PlaceRows';
import { type Loading, Section } from './Section';

const TITLE = 'hotel.content.header.landmarks';

type Props = Loading & Pick<ModelLocalInformation, 'landmarksInfo'>;

export const Landmarks = observer(function Landmarks({ landmarksInfo, isLoad }: Props) {
  const { HotelContentUIStore: page } = useHotelScreen();
  const { t } = useTranslation();
  // Returns after the hooks, so their order holds when loading ends or visibility changes.
  if (isLoad || !landmarksInfo.isVisible) return null;
  return (
    <Section title={t(TITLE)} onSeeMore={page.onOpenModalLandmarks}>
      <PlaceRows places={landmarksInfo.landmarksHighlights} />
    </Section>
  );
});

/**
 * The title follows the spread, so it wins over a title in props.
 */
export const ModalLandmarks = (props: SheetProps<readonly PlaceGroup[]>) => (
  <PlacesSheet {...props} title={useTranslation().t(TITLE)} />
);
