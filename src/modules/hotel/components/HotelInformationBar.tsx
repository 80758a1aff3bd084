/*
 * Draws the top bar of the hotel screens: a back button, a centred title, buttons for favourites
 * and sharing, and the searched stay below them when a store is passed in. The title is read
 * through `useHotelParams` and not taken as a prop, so the bar has to be rendered inside a hotel
 * screen. Favourites opens through the hotel stack hook, while sharing is left to the caller's
 * `onShare`.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { ButtonBack, ButtonRight } from '@/common/components/Base/navbar';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useInsets } from '@/common/functions/hook/useInsets';
import { NAVBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { useHotelParams } from '../hook/useHotelScreen';
import { useOpenInHotelStack } from '../hook/useOpenInHotelStack';
import { Hotel, type HotelNavigation } from '../routes';
import type { BaseSearch } from '../stores/search/BaseSearch';
import { HotelSearchSummaryTags } from './HotelSearchSummaryTags';

type Props = {
  onShare: () => void;
  /** Its stay is shown under the title. */
  storeSearch?: BaseSearch;
  /**
   * The bar keeps its fixed `NAVBAR_HEIGHT` however many lines are allowed, so more lines do not
   * make it taller.
   */
  titleLines?: number;
  /** The page below has a title of its own, for screen readers too. */
  isOverTitle?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The header of a hotel's page and of its rooms. */
export function HotelInformationBar({ onShare, storeSearch, titleLines = 1, isOverTitle, style }: Props) {
  const navigation = useNavigation<HotelNavigation>();
  const open = useOpenInHotelStack();
  // A missing or empty title falls back to the general hotel list label.
  const { title } = useHotelParams();
  // The inset is padding inside the white panel, so its background reaches up to the screen's
  // edge. `style` is applied after it: a `paddingTop` given there would replace the inset.
  const { top } = useInsets();
  const { t } = useTranslation();
  const styles = useStyles();
  const { fillPrimary } = useTheme().color.icon;
  const { Favorite_20px, Send_20px } = ImageManager.v2.icon20;
  return (
    <View style={[styles.panel, { paddingTop: top }, style]}>
      <View style={styles.bar}>
        <ButtonBack navigation={navigation} color={fillPrimary} />
        <TextStyled
          {...(!isOverTitle && { role: 'heading', 'aria-level': 1 })}
          centered
          weight="semibold"
          size="small"
          numberOfLines={titleLines}
          style={styles.title}
        >
          {title || t('navbar.hotel.hotelList')}
        </TextStyled>
        <ButtonRight
          items={[
            {
              icon: Favorite_20px,
              active: true,
              label: t('navbar.hotel.favoraite'),
              onPress: () => open(Hotel.HotelFav),
            },
            { icon: Send_20px, active: true, label: t('hotel.button.share'), onPress: onShare },
          ]}
        />
      </View>
      {storeSearch && <HotelSearchSummaryTags isDetail store={storeSearch} style={styles.summary} />}
    </View>
  );
}

/**
 * The title's side margins keep a long text clear of the buttons: a bar 390 wide leaves it 390 -
 * 160 = 230.
 */
const useStyles = themedStyles(({ background }) => ({
  panel: { backgroundColor: background.white },
  bar: { height: NAVBAR_HEIGHT, justifyContent: 'center' },
  title: { marginHorizontal: 80 },
  summary: { marginBottom: 10 },
}));
