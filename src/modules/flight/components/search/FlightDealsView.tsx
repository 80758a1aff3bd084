/*
 * Shows the flight entries of the home content as a strip of pictures that open their deeplinks.
 * The entries are looked up once, when the view mounts, and are kept in its state. With none to
 * show the view renders nothing, heading included.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { Strip } from '@/common/components/Base/Strip';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { HomeManager } from '@/modules/home/managers/HomeManager';

/**
 * Gives undefined when the home content has no such block, and an empty array when the block holds
 * no flights. The caller has to cope with both.
 */
const findDeals = () =>
  HomeManager.contents
    .find(({ key }) => key === 'home.content.hot_deals')
    ?.content.filter(({ type }) => type === 'flight');

/** The flight offers of the home tab's hot deals. */
export function FlightDealsView({ style }: { style?: StyleProp<ViewStyle> }) {
  // The function itself is passed, not its result, so React runs it for the first render alone.
  // Home content that arrives later is not seen until the view mounts again.
  const [deals] = useState(findDeals);
  const { t } = useTranslation();
  const styles = useStyles();
  // Covers undefined as well as an empty array. It stands after the hooks, which must run in the
  // same order on each render.
  if (!deals?.length) return null;
  // The pictures scale with the screen: a width of 351 gives pictures of 270 by 130.
  const width = CM.getScreenWidthWithMainPadding();
  return (
    <View style={style}>
      <Text role="heading" aria-level={2} weight="semibold" style={fixed.heading}>
        {t('flight.title.flight_deals')}
      </Text>
      <Strip gap={12}>
        {deals.map(({ id, title, image, deeplink }) => (
          <Touchable
            key={id}
            accessibilityLabel={title}
            disabled={!deeplink}
            onPress={() => void DeeplinkManager.parse(deeplink)}
          >
            <CachedImage
              source={{ uri: image }}
              style={[styles.picture, { width: width / 1.3, height: width / 2.7 }]}
            />
          </Touchable>
        ))}
      </Strip>
    </View>
  );
}

const fixed = StyleSheet.create({ heading: { marginBottom: 8, paddingHorizontal: MAIN_PADDINGHORIZONTAL } });
const useStyles = themedStyles(({ background }) => ({
  picture: { borderRadius: 12, backgroundColor: background.disabled },
}));
