/*
 * Shows one earlier search as a card with its place, days, rooms and guests, and repeats that
 * search when pressed. The store runs the search and returns an id, with which the card opens the
 * list of hotels. The same card serves a sideways strip and a full-width list, the latter
 * optionally with a button in the corner. That button lies beside the card in the tree, not inside
 * it, so pressing it does not start the search.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { SearchAgainRecord } from '../../managers/HotelSearchAgainManager';
import { Hotel, type HotelNavigation } from '../../routes';
import { stayTexts } from '../stayTexts';

type Props = {
  item: SearchAgainRecord;
  /**
   * Without it the card takes 85% of the screen's width, for example 340 of 400, which leaves the
   * edge of the next card in sight in a strip.
   */
  isFullWidth?: boolean;
  /** Grey icons. */
  iDisbaleIconDetail?: boolean;
  /** A button in the upper right corner that removes the search. */
  iconRight?: string;
  /**
   * Has an effect only along with `iconRight`, since the button is not drawn without an icon.
   */
  iconRightAction?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A search made before; a press opens its hotels again. */
export const SearchAgainCard = observer(function SearchAgainCard(props: Props) {
  const { item, isFullWidth, iDisbaleIconDetail, iconRight, iconRightAction, style } = props;
  const { HotelRootStore, locale } = useStores();
  const navigation = useNavigation<HotelNavigation>();
  const { t } = useTranslation();
  const { fillEmpty, fillPrimary } = useTheme().color.icon;
  const styles = useStyles();
  // The texts are made from the record on each render with the current locale, so they follow a
  // change of language.
  const { days, rooms, guests } = stayTexts(item, locale.locale);
  const { Calendar_16px, Room_16px, User_16px } = ImageManager.v2.icon16;

  const searchAgain = async () => {
    // The id is known only after the wait; a falsy one means there is nothing to open, and the
    // card stays where it is.
    const searchId = await HotelRootStore.HotelSearchAgainUIStore.searchAgain(item);
    // The focus is checked after the wait: a person who has gone to another screen meanwhile must
    // not be pulled away to the list.
    if (searchId && navigation.isFocused()) navigation.navigate(Hotel.List, { searchId, title: item.placeName });
  };
  // A plain function that returns elements, not a component, so it may use the colours and styles
  // above but must not call hooks.
  const detail = (icon: string, text: string) => (
    <View style={styles.detail}>
      <SVGBase xml={icon} color={iDisbaleIconDetail ? fillEmpty : fillPrimary} />
      <Text style={styles.detailText}>{text}</Text>
    </View>
  );
  return (
    <View testID="search-again" style={[!isFullWidth && { width: 0.85 * CM.screenWidth() }, style]}>
      <Card onPress={searchAgain} radiusSize={8} style={styles.card}>
        <View style={styles.pill}>
          <TextStyled weight="semibold" size="extraSmall" numberOfLines={1}>
            {item.placeName}
          </TextStyled>
        </View>
        <View style={styles.details}>
          {detail(Calendar_16px, days)}
          {detail(Room_16px, rooms)}
          {detail(User_16px, guests)}
        </View>
      </Card>
      {!!iconRight && (
        <Touchable
          accessibilityLabel={`${t('search.history.remove')} ${item.placeName}`}
          onPress={iconRightAction}
          style={styles.corner}
        >
          <SVGBase xml={iconRight} color={fillEmpty} />
        </Touchable>
      )}
    </View>
  );
});

/**
 * `corner` is absolute and takes no room in the card. The limit of 88% on `pill` keeps a long
 * place name, cut to one line, from filling the whole row.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  card: { flexGrow: 1, gap: 8 },
  pill: {
    alignSelf: 'flex-start',
    maxWidth: '88%',
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 12,
    backgroundColor: background.disabled,
  },
  details: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  detail: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  detailText: { fontSize: FontManager.bage, color: typography.textBody },
  corner: { position: 'absolute', top: 0, right: 0, padding: 12 },
}));
