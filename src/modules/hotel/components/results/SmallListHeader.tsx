/*
 * Draws a one-row summary of the hotel search: an icon, the title, and a line with the dates,
 * guests and rooms. The figures are read from the same search data in the main UI store that the
 * full header hands to its tags, so both tell of the same stay.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL, NAVBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { stayTexts } from '../stayTexts';

/** Stands in for the full header while that has made way for the list. */
export const SmallListHeader = observer(function SmallListHeader({ title }: { title?: string }) {
  const { HotelRootStore, locale } = useStores();
  const { t } = useTranslation();
  const styles = useStyles();
  const stay = HotelRootStore.HotelMainUIStore.searchData;
  // Adults and children are added up here, so 2 adults and 1 child are shown as 3 guests. The
  // locale goes into the date text, which has to follow the user's language.
  const figures = {
    date: stayTexts(stay, locale.locale).days,
    guests: stay.numberOfAdults + stay.numberOfChildren,
    rooms: stay.numberOfRoom,
  };
  // Assistive technology skips the whole row, so put nothing here that is told or can be pressed
  // only here. Each text is held to one line because the row has a fixed height.
  return (
    <View aria-hidden style={styles.row}>
      <SVGBase xml={ImageManager.v2.icon64.Hotel_64px} width={32} height={32} />
      <View style={styles.texts}>
        <TextStyled weight="bold" color="textTextLink" numberOfLines={1}>
          {title}
        </TextStyled>
        <TextStyled size="bage" color="textBody" numberOfLines={1}>
          {t('hotel.search.information.scroll', figures)}
        </TextStyled>
      </View>
    </View>
  );
});

const useStyles = themedStyles(({ background }) => ({
  row: {
    height: NAVBAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: MAIN_PADDINGHORIZONTAL,
    backgroundColor: background.white,
    ...shadows.bar,
  },
  texts: { flex: 1 },
}));
