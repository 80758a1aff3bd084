/*
 * Shows a map centred on the coordinates from the route's parameters, with one marker at that same
 * point and the user's own location. The marker's picture is the location icon in the theme's
 * error colour.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';
import { MapPanel } from '@/platform/views/MapPanel';
import type { Coordinates } from '../models/ActivityPlaces';

type Props = { route: { params?: { data?: Coordinates } } };

/** One place on a map. */
export function ActivitiesMap({ route }: Props) {
  // Without parameters or data both values fall back to 0, so the map still has a region and a
  // marker.
  const { latitude = 0, longitude = 0 } = route.params?.data ?? {};
  const { textError } = useTheme().color.typography;
  const { t } = useTranslation();
  const view = <SVGBase xml={ImageManager.v2.icon16.Location_Fill_16px} width={50} height={50} color={textError} />;
  return (
    <MapPanel
      showsUserLocation
      initialRegion={{ latitude, longitude, latitudeDelta: 0.1, longitudeDelta: 0.1 }}
      markers={[{ id: 'place', label: t('activity.location.title'), latitude, longitude, view }]}
    />
  );
}
