/*
 * Shows a hotel's pictures in one of two modes, switched by two text buttons above them. The
 * picture groups are read from the hotel content store at each render, and the chosen mode is the
 * one piece of state kept here. One mode gives each group its own tab, the other joins the images
 * of the groups on a single page.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { chosenState } from '@/common/components/Base/chosenState';
import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { HotelPhotoCategoryPage } from '../../components/content/HotelPhotoCategoryPage';
import { HotelTabView } from '../../components/HotelTabView';
import { useHotelScreen } from '../../hook/useHotelScreen';

/** All pictures of the hotel whose page lies beneath, by their groups or together. */
export const HotelPhotoScreen = observer(function HotelPhotoScreen() {
  const groups = useHotelScreen().HotelContentStore.hotelContent.hotelInfo.hotelImage;
  const [showsAll, setShowsAll] = useState(false);
  const { t } = useTranslation();
  // Tabs are drawn for two groups or more. With a single group of 5 images both modes give the
  // same page of 5, and with no groups that page gets an empty list.
  return (
    <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
      <View style={styles.modes}>
        <Mode text={t('hotel.photo.catagories')} isChosen={!showsAll} onPress={() => setShowsAll(false)} />
        <Mode text={t('hotel.photo.all')} isChosen={showsAll} onPress={() => setShowsAll(true)} />
      </View>
      {showsAll || groups.length < 2 ? (
        <HotelPhotoCategoryPage images={groups.flatMap(({ imageUrl }) => imageUrl)} />
      ) : (
        <HotelTabView lazy>
          {groups.map(({ key, imageUrl }, place) => (
            <HotelPhotoCategoryPage key={String(place)} tabtitle={t(key)} images={imageUrl} />
          ))}
        </HotelTabView>
      )}
    </SafeAreaWrapperContent>
  );
});

/**
 * Colour and chosenState both follow isChosen, so what is seen and what the touchable is told
 * cannot disagree. hitSlop widens the touch area by 10 on each side of the small text.
 */
const Mode = ({ text, isChosen, onPress }: { text: string; isChosen: boolean; onPress: () => void }) => (
  <Touchable {...chosenState(isChosen)} hitSlop={10} onPress={onPress}>
    <TextStyled weight="bold" size="small" color={isChosen ? 'textTextLink' : 'textBody'}>
      {text}
    </TextStyled>
  </Touchable>
);

const styles = StyleSheet.create({
  modes: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: 8,
    paddingHorizontal: MAIN_PADDINGHORIZONTAL,
  },
});
