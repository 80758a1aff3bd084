/*
 * Draws the bar over the hotel results. Its upper row holds the back button, the title and the
 * favourites button with the caller's buttons after it; below come the tags for the stay in the
 * main UI store, then the children. As an observer it redraws when the observable store values it
 * reads change, so callers pass no stay.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { ButtonBack, ButtonRightNoAbs, HeaderTitle } from '@/common/components/Base/navbar';
import { shadows } from '@/common/components/Base/theme/shadows';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { NAVBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { Hotel, type HotelNavigation } from '../../routes';
import { HotelSearchSummaryTags } from '../HotelSearchSummaryTags';

type Props = {
  /**
   * An empty title counts as none: the translated hotel list title is shown for both.
   */
  title?: string;
  /** The buttons beside the heart. */
  buttons?: ComponentProps<typeof ButtonRightNoAbs>['items'];
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The head of the list and of the map: back, the title, the favourites, and the stay that was searched for. */
export const ResultHeader = observer(function ResultHeader({ title, buttons = [], children, style }: Props) {
  const { AuthStore, HotelRootStore } = useStores();
  const navigation = useNavigation<HotelNavigation>();
  const { t } = useTranslation();
  const { icon, typography } = useTheme().color;
  const styles = useStyles();
  // The lower corners are rounded only when the user is signed out and a hotel sign-in banner
  // picture is configured. Signing in, or a missing or empty setting, gives square corners.
  const isRound = !AuthStore.isAuthenticated && !!ConfigurationManager.get('promotion.sigin.banner.image.hotel');
  const favourites = {
    icon: ImageManager.v2.icon20.Favorite_20px,
    iconColor: icon.fillPrimary,
    label: t('navbar.hotel.favoraite'),
    // Spread first into the items, so the heart keeps its place whatever buttons a caller adds.
    onPress: () => navigation.navigate(Hotel.HotelFav),
  };
  return (
    <View style={[styles.bar, isRound && styles.round, style]}>
      <View style={styles.top}>
        <ButtonBack navigation={navigation} color={icon.fillPrimary} />
        <View pointerEvents="none" style={styles.title}>
          <HeaderTitle title={title || t('navbar.hotel.hotelList')} titleColor={typography.textTextLink} />
        </View>
        <ButtonRightNoAbs items={[favourites, ...buttons]} />
      </View>
      <HotelSearchSummaryTags store={HotelRootStore.HotelMainUIStore} style={styles.summary} />
      {children}
    </View>
  );
});

/**
 * The title is laid over the whole row so that it centres on the bar and not on the space the
 * buttons leave. It therefore takes no touches, which would otherwise miss the buttons under it,
 * and its side padding of 84 keeps long text off them.
 */
const useStyles = themedStyles(({ background }) => ({
  bar: { backgroundColor: background.white, ...shadows.bar },
  round: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
  top: { height: NAVBAR_HEIGHT, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  title: { ...StyleSheet.absoluteFill, paddingHorizontal: 84 },
  summary: { height: 32, alignItems: 'flex-start' },
}));
