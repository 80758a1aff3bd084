/*
 * Draws one card for a group of highlights, and the sheet that shows such a group in full.
 * `Cleanliness` uses the framed look and `Highlight` the tinted one. Pressing "see more" packs the
 * group's texts, icon names and full item list into one object for the page store.
 * `HotelContentModalHost` then passes the store's data to the sheet, so a single sheet serves the
 * cards of both sections.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { CM } from '@/common/components/Base/theme/CM';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { useHotelScreen } from '../../hook/useHotelScreen';
import type { FacilityItem, HighlightGroup } from '../../models/content/ModelHighlight';
import type { CardInFull } from '../../stores/content/HotelDetailUIStore';
import { ButtonSeeMore } from '../sections/ButtonSeeMore';
import { HotelImageManager } from '../sections/HotelImageManager';
import { IconLine } from '../sections/IconLine';
import { SectionSheet, type SheetProps } from '../sections/SectionSheet';
import { SheetPanel } from '../sections/WrapItem';

/**
 * The card gives it to `HotelImageManager.get` as second argument and also sends it along as
 * `imageId2`, so that the sheet asks for its icon with the same pair of names.
 */
export const STAR = 'default.v2.icon24.Star_Fill_24px';

type Props = {
  /**
   * The two lists come apart from the group because the callers keep them under different names:
   * `itemsCleanliness` in one, `itemsFacility` in the other.
   */
  group: HighlightGroup;
  /** The items on the card, and those in its sheet. */
  highlights: readonly FacilityItem[];
  items: readonly FacilityItem[];
  /** Tinted, with a larger icon; framed otherwise. */
  isHighlight?: boolean;
};

/** One thing that a hotel is proud of, or one way in which it keeps clean. */
export const GroupCard = observer(function GroupCard({ group, highlights, items, isHighlight }: Props) {
  const { HotelContentUIStore: page } = useHotelScreen();
  const styles = useStyles();
  const { header, description, id, imageId, isSeeDetail } = group;
  // Sets the icon and also the column around it, so the texts start at a fixed place: in a tinted
  // card 12 of padding + 32 + 8 of gap = 52 from the left.
  const size = isHighlight ? 32 : 24;
  // The next card shows at the edge, also on a narrow screen.
  const maxWidth = Math.min(isHighlight ? 184 : 293, CM.screenWidth() - 130);
  // On a screen 390 wide the limit is 390 - 130 = 260: a framed card's texts stop at 260 instead
  // of 293, while a tinted card keeps its 184. At 300 wide both stop at 170.
  return (
    <View style={[styles.card, isHighlight ? styles.tinted : styles.framed]}>
      <View style={{ width: size }}>
        <SVGBase {...HotelImageManager.get(imageId, STAR)} width={size} height={size} />
      </View>
      <View style={[styles.texts, { maxWidth }]}>
        <TextStyled weight="bold" size="extraBage" color={isHighlight ? 'textTextLink' : 'textPrimary'}>
          {header}
        </TextStyled>
        {!!description && (
          <TextStyled size="extraBage" style={styles.description}>
            {description}
          </TextStyled>
        )}
        {highlights.map(({ name }, place) => (
          <IconLine key={String(place)}>{name}</IconLine>
        ))}
        <ButtonSeeMore
          isShow={isSeeDetail}
          subject={header}
          style={styles.more}
          onPress={() =>
            page.onOpenModalFacilitiesItemSeeMore({ description, header, id, items, imageId, imageId2: STAR })
          }
        />
      </View>
    </View>
  );
});

/**
 * Takes everything from `data` and nothing from the group, so whatever the sheet is to show must
 * be put into the object built in the card's `onPress`. Without items the panel is left out, as it
 * would be an empty box.
 */
export function ModalFacilitiesItemSeeMore({ data, ...sheet }: SheetProps<CardInFull>) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <SectionSheet {...sheet} title={data.header} icon={HotelImageManager.get(data.imageId, data.imageId2)}>
      <TextStyled weight="semibold" size="extraBage" style={styles.lead}>
        {t(data.description)}
      </TextStyled>
      {data.items.length > 0 && (
        <SheetPanel>
          {data.items.map(({ name }, place) => (
            <IconLine key={String(place)}>{t(name)}</IconLine>
          ))}
        </SheetPanel>
      )}
    </SectionSheet>
  );
}

const useStyles = themedStyles(({ background }) => ({
  card: { flexGrow: 1, flexDirection: 'row', gap: 8, padding: 12, borderRadius: 8 },
  tinted: { backgroundColor: background.whiteOverlay },
  framed: { borderWidth: 0.5, borderColor: background.selected },
  texts: { gap: 2 },
  description: { lineHeight: 18 },
  more: { alignSelf: 'flex-start', marginTop: 4 },
  lead: { marginBottom: 8 },
}));
