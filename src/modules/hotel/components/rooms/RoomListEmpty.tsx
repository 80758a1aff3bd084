/*
 * Tells the traveller that no rooms are available and offers a way to change the search. The
 * button opens the search modal in its editRoom mode and hands it the screen's search store, so
 * the panel itself neither edits dates nor reloads rooms.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { useHotelScreen } from '../../hook/useHotelScreen';
import { Hotel, type HotelNavigation } from '../../routes';

export const RoomListEmpty = observer(function RoomListEmpty() {
  // The store object itself travels as a route param, so the modal works on the same instance as
  // this screen and needs no result passed back.
  const { HotelRoomListSearchUiStore: store } = useHotelScreen();
  const navigation = useNavigation<HotelNavigation>();
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.panel}>
      <SVGBase xml={ImageManager.v2.commons.No_available_rooms} width={50} height={50} />
      <TextStyled centered weight="bold" style={styles.text}>
        {t('hotel.detail.sold.title')}
      </TextStyled>
      <TextStyled centered color="textPlaceholder" style={styles.text}>
        {t('hotel.detail.sold.message')}
      </TextStyled>
      <Button
        type="solid"
        size="small"
        text={t('hotel.detail.sold.change.date')}
        onPress={() => navigation.navigate(Hotel.ModalSearchHotel, { type: 'editRoom', store })}
        containerStyle={styles.button}
      />
    </View>
  );
});

/**
 * The fixed text width makes both messages break within the same narrow column, while the button
 * may grow past its minimum for longer translations.
 */
const useStyles = themedStyles(({ background }) => ({
  panel: {
    alignItems: 'center',
    gap: 4,
    paddingVertical: 24,
    borderRadius: 12,
    backgroundColor: background.whiteOverlay,
  },
  text: { width: 250 },
  button: { minWidth: 160, marginTop: 12 },
}));
