/*
 * Draws a hotel's cleanliness twice over: as a section of cards on the page and as a sheet that
 * lists the points of each group in full. The section works from `cleanlinessHighlights`, and its
 * "see more" only calls the page store. The sheet is mounted elsewhere, by
 * `HotelContentModalHost`, which reads the store's flag and hands in the `cleanliness` groups of
 * the same model. The two therefore meet through that store and not through props.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { useHotelScreen } from '../../hook/useHotelScreen';
import type { CleanlinessInfo } from '../../models/content/ModelHighlight';
import { HotelSectionTitle } from '../sections/HotelSectionTitle';
import { SectionSheet, type SheetProps } from '../sections/SectionSheet';
import { SheetPanel } from '../sections/WrapItem';
import { CardRow } from './CardRow';
import { GroupCard } from './GroupCard';
import { type Loading, Section, SectionSkeleton } from './Section';

const TITLE = 'hotel.content.header.cleanliness';

export const Cleanliness = observer(function Cleanliness({
  cleanliness,
  isLoad,
}: Loading & { cleanliness: CleanlinessInfo }) {
  const { HotelContentUIStore: page } = useHotelScreen();
  const { t } = useTranslation();
  // Loading is asked about before visibility, so the placeholder shows whatever `isVisible` holds
  // meanwhile. The hooks stand above both returns because React needs them in the same order on
  // every render.
  if (isLoad) return <SectionSkeleton height={120} />;
  if (!cleanliness.isVisible) return null;
  return (
    <Section title={t(TITLE)} onSeeMore={cleanliness.isSeeDetail ? page.onOpenModalCleanliness : undefined}>
      <CardRow
        items={cleanliness.cleanlinessHighlights}
        renderItem={(group) => (
          <GroupCard group={group} highlights={group.itemsCleanlinessHighHighlights} items={group.itemsCleanliness} />
        )}
      />
    </Section>
  );
});

/**
 * `visible` and `onClose` travel in the rest props straight to `SectionSheet`; only `data` is used
 * here.
 */
export function ModalCleanliness({ data, ...sheet }: SheetProps<CleanlinessInfo['cleanliness']>) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <SectionSheet {...sheet} icon="room" title={t(TITLE)}>
      {data.map(({ description, itemsCleanliness }, place) => (
        <View key={String(place)}>
          <HotelSectionTitle text={t(description)} style={styles.title} />
          <SheetPanel>
            {itemsCleanliness.map(({ name }, line) => (
              <View key={String(line)} style={styles.line}>
                <View style={styles.dot} />
                <TextStyled size="extraBage" style={styles.name}>
                  {t(name)}
                </TextStyled>
              </View>
            ))}
          </SheetPanel>
        </View>
      ))}
    </SectionSheet>
  );
}

const useStyles = themedStyles(({ icon }) => ({
  title: { marginBottom: 4 },
  line: { flexDirection: 'row', gap: 8 },
  dot: { width: 6, height: 6, marginTop: 8, borderRadius: 3, backgroundColor: icon.black },
  name: { flex: 1, lineHeight: 20 },
}));
