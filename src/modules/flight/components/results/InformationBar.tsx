/*
 * Draws the tall header over a result list: a row with the back button, the route and a contact
 * button, and under it a row of three chips for date, traveller and class. It keeps no state of
 * its own; the texts arrive ready to show and presses leave through the callbacks. The route and
 * the chips share `onPress`, so both lead to the same action. The contact button calls
 * `onTogglePopup`, and the owner answers through `isActivePopup`, which changes nothing here but
 * the colour of the icon.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { ButtonBack } from '@/common/components/Base/navbar';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Tag } from '@/common/components/Base/Tag';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { NAVBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';

/**
 * The texts of the search are optional because they may not be known yet; the header is drawn all
 * the same.
 */
type Props = {
  srcCode?: string;
  srcName?: string;
  dstCode?: string;
  dstName?: string;
  date?: string;
  traveler?: string;
  class?: string;
  /**
   * Asks for no more than `pop`, so a navigation object of another screen fits as well. It is
   * handed to the back button.
   */
  navigation: { pop: () => void };
  /** What is searched was pressed. */
  onPress?: () => void;
  /**
   * Called on each press, whether the popup is open or closed, so the owner has to flip the state
   * itself.
   */
  onTogglePopup?: () => void;
  /** The ways to reach the company are open. */
  isActivePopup?: boolean;
  /**
   * Comes after the bar's own style and therefore wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
};

/** What a result list was searched for: the header that makes way while the list scrolls. */
export function InformationBar({ navigation, onPress, onTogglePopup, isActivePopup, style, ...search }: Props) {
  // The search texts stay together in `search` and are read as properties. That also avoids a
  // variable called `class`, which JavaScript reserves.
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon } = useTheme().color;
  const { icon16, icon20 } = ImageManager.v2;
  return (
    <View style={[styles.bar, style]}>
      <View style={styles.top}>
        <ButtonBack navigation={navigation} color={icon.fillPrimary} />
        <Touchable onPress={onPress} style={styles.route}>
          <Place code={search.srcCode} name={search.srcName} />
          <SVGBase xml={icon20.Airplane_20px} color={icon.fillPrimary} />
          <Place code={search.dstCode} name={search.dstName} />
        </Touchable>
        <Touchable accessibilityLabel={t('contact.open')} onPress={onTogglePopup} style={styles.contact}>
          <SVGBase
            xml={icon16.Phone_16px}
            width={24}
            height={24}
            color={isActivePopup ? icon.complete : icon.fillEmpty}
          />
        </Touchable>
      </View>
      <Touchable onPress={onPress} style={styles.chips}>
        {[search.date, search.traveler, search.class].map((text, n) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the three keep their places
          <Tag key={n} text={text} textStyle={styles.chipText} />
        ))}
      </Touchable>
    </View>
  );
}

/**
 * One end of the route, the code above the name. An empty or missing name leaves out its line;
 * `!!` turns it into `false`, so that no bare string lands in a View, where React Native does not
 * take text.
 */
function Place({ code, name }: { code?: string; name?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.place}>
      <Text weight="semibold" style={styles.code}>
        {code}
      </Text>
      {!!name && (
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      )}
    </View>
  );
}

/**
 * Both places have `flex: 1`, so the plane between them stays in the middle however long the names
 * are. The left margin of `route` equals the width of `contact`: on a bar 360 wide the route runs
 * from 56 to 304, with its centre at 180. Change one 56 and the other has to follow.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  bar: { backgroundColor: background.white },
  top: { flexDirection: 'row', alignItems: 'center', height: NAVBAR_HEIGHT },
  // The route keeps the same distance to both sides: the back button lies over the bar.
  route: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginLeft: 56 },
  place: { flex: 1, alignItems: 'center' },
  code: { marginVertical: 0, fontSize: FontManager.small, lineHeight: 24, color: typography.textPrimary },
  name: { marginVertical: 0, fontSize: FontManager.bage, lineHeight: 18, color: typography.textBody },
  contact: { width: 56, height: NAVBAR_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  chipText: { color: typography.textPrimary },
  chips: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 8, height: 40 },
}));
