/*
 * Builds the navigation options of the programme screen: the normal bar's options, with
 * headerRight put after the spread so that it replaces any that came with them. This is a plain
 * function and not a component, so it uses t directly instead of the hook.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Pressable, StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { getNormalNavbar } from '@/common/components/Base/navbar';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { t } from '@/core/locale/Translations';
import type { TourScreenProps } from '../../routes';

/** The header of the programme, with the button that opens it as a document. */
export const TravelPlanNavbar = ({
  navigation,
  route,
}: TourScreenProps<'TourTravelPlanDetail'>): NativeStackNavigationOptions => ({
  ...getNormalNavbar(navigation, route, t('tour.nav.travel.itinerary.title')),
  // The handler is looked up in the route params at the moment of the press; while none is set, a
  // press does nothing.
  headerRight: () => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('tour.title.downloadFile')}
      onPress={() => route.params.onPressIconRight?.()}
      style={styles.button}
    >
      <SVGBase xml={ImageManager.v2.icon20.Download_20px} width={24} height={24} />
    </Pressable>
  ),
});

const styles = StyleSheet.create({
  button: { position: 'absolute', right: 0, width: 60, height: 40, alignItems: 'center', justifyContent: 'center' },
});
