/*
 * Draws the search form from FlightSearchUIStore and leaves the choosing to other screens. The
 * values are read from the store during render, so the observer draws the form again once a screen
 * has changed them. The handlers that open those screens come in as props from useSearchPickers.
 * Swapping the two airports is the one change made right here, by a call to the store.
 */
import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SelectInput } from '@/common/components/Base/inputs/SelectInput';
import { SelectTagInput } from '@/common/components/Base/inputs/SelectTagInput';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { shadows } from '@/common/components/Base/theme/shadows';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { useSearchPickers } from './useSearchPickers';

/**
 * Taken from the return type of the hook, so a handler that is added or renamed there changes
 * these props too. The import is for the type alone, and the hook is called by the parent.
 */
type Props = ReturnType<typeof useSearchPickers> & { style?: StyleProp<ViewStyle> };

/** The fields of the search form: where, when, who and in which cabin. */
export const FlightSearchInputs = observer(function FlightSearchInputs({ style, ...open }: Props) {
  // What is left of the props after style are the handlers, gathered in open. Some are passed on
  // without being called through open, so they must not rely on this.
  const { FlightSearchUIStore } = useStores().FlightRootStore;
  // These must be read here in render, because MobX tracks what an observer reads while it
  // renders. Both src and dst can be absent, hence the optional chaining below, which leaves the
  // input with its placeholder.
  const { src, dst, flightDate, dateDayLabel, typeDateInput, passenger, cabinClass } = FlightSearchUIStore;
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  const { Location_20px, Airplane_20px, Calendar_20px, User_20px, Business_20px } = ImageManager.v2.icon20;

  // The travellers and cabin fields open the same screen and differ in the tab index they pass, 0
  // for travellers and 1 for the cabin. Both choose the special input when there is a second line
  // to show and the small one otherwise. Their value objects are spread after type, so a type
  // inside them would win over that choice.
  return (
    <View style={style}>
      <Caption icon={Location_20px} text={t('flight.input.title.where')} />
      <SelectInput
        type="special"
        value={src?.code}
        subValue={src?.name}
        placeholder={t('flight.input.placeholder.from')}
        onPress={open.onPressOrigin}
      />
      <Touchable
        accessibilityLabel={t('flight.input.swap')}
        onPress={() => FlightSearchUIStore.swapAirport()}
        style={styles.swap}
      >
        <View style={styles.circle}>
          <SVGBase xml={Airplane_20px} color={icon.secondary} />
        </View>
      </Touchable>
      <SelectInput
        type="special"
        value={dst?.code}
        subValue={dst?.name}
        placeholder={t('flight.input.placeholder.to')}
        onPress={open.onPressDestination}
      />

      <Caption icon={Calendar_20px} text={t('flight.input.title.when')} />
      <SelectTagInput
        type={typeDateInput}
        tagTitle={t('flight.input.tag.title.departure')}
        value={flightDate.start}
        tagLabel={dateDayLabel.start}
        tagTitle2={t('flight.input.tag.title.return')}
        value2={flightDate.end}
        tagLabel2={dateDayLabel.end}
        placeholder={t('flight.input.placeholder.when')}
        onPress={open.onPressCalendar}
        textInputStyle={styles.date}
      />

      <View style={styles.columns}>
        <View style={styles.column}>
          <Caption icon={User_20px} text={t('flight.input.title.who')} />
          <SelectInput
            type={passenger.subValue ? 'special' : 'small'}
            {...passenger}
            placeholder={t('flight.input.traveler')}
            onPress={() => open.onPressSelectTraveler(0)}
          />
        </View>
        <View style={styles.column}>
          <Caption icon={Business_20px} text={t('flight.input.title.which')} />
          <SelectInput
            type={cabinClass.subValue ? 'special' : 'small'}
            {...cabinClass}
            placeholder={t('flight.input.placeholder.which')}
            onPress={() => open.onPressSelectTraveler(1)}
          />
        </View>
      </View>
    </View>
  );
});

/**
 * Defined outside the form so that it stays the same component between renders; made anew inside,
 * it would be mounted again each time.
 */
const Caption = ({ icon, text }: { icon: string; text: string }) => (
  <Title isCaption type="iconShadow" icon={icon} text={text} style={styles.caption} />
);

/**
 * The swap button is larger than its circle: 32 plus 12 of padding on both sides makes 56 wide,
 * and it is 40 high, which is easier to hit. The radius of 16 is half of 32 and gives the full
 * circle. In the columns flex 1 with minWidth 0 keeps both the same width, however long their
 * texts are.
 */
const styles = StyleSheet.create({
  caption: { marginTop: 16, marginBottom: 8 },
  swap: { alignSelf: 'center', justifyContent: 'center', height: 40, paddingHorizontal: 12 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: '#fff',
    transform: [{ rotate: '135deg' }], // the aeroplane flies down, from field to field
    ...shadows.card,
  },
  // On a narrow phone the weekday moves a little to the side, and the year stays whole.
  date: { flexShrink: 0 },
  columns: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, minWidth: 0 },
});
