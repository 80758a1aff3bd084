/*
 * Offers places to pick without typing: strips of suggested cities and airports, then the history
 * with its controls for removal. All three lists are read from the car search store, and the
 * observer redraws when they change. A press on a tile or on a past place ends in the same
 * onChoose with the same kind of model, so the parent need not know where it came from. Removals
 * go to the store instead and do not choose anything.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { Strip } from '@/common/components/Base/Strip';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { HairlineDivider } from '@/common/components/UI/HairlineDivider';
import { HistorySearch } from '@/common/components/UI/HistorySearch';
import { SuggestSearch } from '@/common/components/UI/SuggestSearch';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import type { CarAutoCompleteModels } from '../../models/search/CarAutoCompleteModels';
import type { CarContentSuggest } from '../../models/search/CarContentSuggest';
import { NotFoundCar } from '../NotFoundCar';
import { useCarStyles } from '../useCarStyles';

/**
 * Shared with the tiles below, which add a label and a list to it.
 */
type Props = { onChoose: (place: CarAutoCompleteModels) => void };

/** The suggested places, and those chosen before, while nothing is typed. */
export const PlaceOffers = observer(function PlaceOffers({ onChoose }: Props) {
  // Kept whole beside the destructured lists because the removal methods are called on it; pulled
  // out on their own they would lose their receiver.
  const { CarSearchUIStore: store } = useStores().CarRootStore;
  // The main heading depends on the two suggestion lists together: with 0 cities and 3 airports it
  // still shows. An empty history disables the clear button and brings up the not-found note in
  // place of rows.
  const { contentsCity, contentsAirposts, historyCar } = store;
  const { t } = useTranslation();
  // The scroll view below lets handled taps through while the keyboard is up, so the first tap on
  // a place chooses it and is not spent on closing the keyboard.
  const car = useCarStyles();
  return (
    <ScrollViewWapper useInsetBottom keyboardShouldPersistTaps="handled">
      {contentsCity.length + contentsAirposts.length > 0 && (
        <Title type="normal" text={t('car.rental.Search2')} style={styles.heading} />
      )}
      <Tiles label={t('car.rental.Search3')} suggestions={contentsCity} onChoose={onChoose} />
      <Tiles label={t('car.rental.Search4')} suggestions={contentsAirposts} onChoose={onChoose} />
      <View style={styles.inset}>
        {contentsAirposts.length > 0 && <HairlineDivider />}
        <View style={[car.row, styles.history]}>
          <Title type="normal" text={t('hotel.search.searchHitory2')} style={car.fill} />
          <Button
            type="clear"
            size="small"
            underline
            text={t('hotel.search.searchAction2')}
            disabled={historyCar.length === 0}
            onPress={() => store.alertRemoveHistory()}
          />
        </View>
        {historyCar.map((place, index) => (
          <View key={place.key}>
            {index > 0 && <HairlineDivider />}
            <View>
              <HistorySearch
                name={place.title}
                subName={place.address}
                onRemove={() => void store.removeHistoryHotel(place.key)}
              />
              <Touchable accessibilityLabel={place.title} onPress={() => onChoose(place)} style={styles.besideCross} />
            </View>
          </View>
        ))}
        {historyCar.length === 0 && (
          <NotFoundCar
            text={t('carRenta.car.Notfound.text', { context: 'history' })}
            subtext={t('carRenta.car.Notfound.subtext', { context: 'history' })}
          />
        )}
      </View>
    </ScrollViewWapper>
  );
});

/**
 * One labelled strip, used for cities and for airports. A suggestion carries its own title and
 * picture for display, but only its value, the place model, is handed to onChoose; the key of that
 * value also identifies the tile.
 */
function Tiles({ label, suggestions, onChoose }: Props & { label: string; suggestions: readonly CarContentSuggest[] }) {
  // Without this an empty list would leave its label standing over nothing.
  if (suggestions.length === 0) return null;
  return (
    <>
      <Text role="heading" aria-level={3} weight="semibold" style={[styles.inset, styles.label]}>
        {label}
      </Text>
      <Strip gap={0}>
        {suggestions.map(({ title, subtitle, image, value }) => (
          <SuggestSearch
            key={value.key}
            title={title}
            subtitle={subtitle}
            url={image}
            onPress={() => onChoose(value)}
          />
        ))}
      </Strip>
    </>
  );
}

/**
 * The overlay of a history row is drawn after the row, so it takes the presses, except in the 40
 * points on the right, where the cross for removal stays within reach. In a row 360 wide it covers
 * 320. If the cross moves or grows, this number must follow.
 */
const styles = StyleSheet.create({
  inset: { paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  heading: { marginTop: 16, marginBottom: 4, paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  label: { marginTop: 4 },
  history: { marginTop: 16 },
  // The button lies over the row and not around it: a button holds no other.
  besideCross: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 40 },
});
