/*
 * Shows the chosen car and the companies that offer it, and leads on to the choice of a counter. A
 * tap first records the company in the selection from useCounterChoice. A search with a drop-off
 * then goes on to the counter screen; without one, several counters open in a sheet and a single
 * counter is chosen at once.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { HairlineDivider } from '@/common/components/UI/HairlineDivider';
import { ProgressSteps } from '@/common/components/UI/ProgressSteps';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { CarPage } from '../../components/CarPage';
import { FittedImage } from '../../components/FittedImage';
import { CarListHeader } from '../../components/results/CarListHeader';
import { ChoiceRow } from '../../components/results/ChoiceRow';
import { CounterList } from '../../components/results/CounterList';
import { SpecialInfo } from '../../components/results/SpecialInfo';
import { counterSteps, useCounterChoice } from '../../components/results/useCounterChoice';
import { showModal } from '../../components/showModal';
import { useCarStyles } from '../../components/useCarStyles';
import { CarIconManager } from '../../managers/CarIconManager';
import type { CarCompanyOffer } from '../../models/results/CarCompanyOffer';
import type { CarCounter } from '../../models/results/CarCounter';
import { Car, type CarScreenProps } from '../../routes';

/** The companies that offer the chosen car. */
export const CarSelectedScreen = observer(function CarSelectedScreen({ navigation }: CarScreenProps<'CarSelected'>) {
  const { CarRootStore, ModalStore } = useStores();
  const selection = useCounterChoice();
  const { t } = useTranslation();
  const car = useCarStyles();
  const { top } = useInsets();
  const { carSelected } = selection;
  // Set when the search names a place of return. It decides both whether the progress steps are
  // drawn and which way a tap takes; before any search it is undefined.
  const dropOff = CarRootStore.CarMainUIStore.searched?.dropOff;
  // This return has to stay below the hooks, which React needs to be called in the same order at
  // every render.
  if (!carSelected) return null;

  const chooseInSheet = (counter: CarCounter) => {
    // The sheet is closed before the choice starts, as chooseCounter isn't awaited and the sheet
    // would otherwise stay open meanwhile.
    ModalStore.setVisible('fromBottom', false);
    void selection.chooseCounter(counter);
  };
  const choose = (company: CarCompanyOffer) => {
    // Two names are enough to tell none, one and several apart. Without a drop-off, a company with
    // 3 counters has a second and opens the sheet, while one with 1 counter goes straight to
    // chooseCounter.
    const [first, second] = company.counterPickupList;
    // The company goes first on all paths, because chooseCounter is later given only the counter.
    selection.chooseCompany(company);
    // Tested before the number of counters: even a company with a single pick-up counter goes this
    // way, since the counter for the return is still to be chosen.
    if (dropOff) navigation.navigate(Car.SelectedCounter, { company, isDropOff: false });
    else if (second)
      showModal(
        'fromBottom',
        <>
          <Title type="normal" text={t('car.rental.Main5')} />
          <CounterList company={company} onChoose={chooseInSheet} />
        </>,
      );
    else if (first) void selection.chooseCounter(first);
  };

  // The rows are keyed by company name, so a name may stand only once in companyList.
  return (
    <View style={[car.screen, { paddingTop: top }]}>
      <CarListHeader navigation={navigation} noFilter />
      {dropOff && <ProgressSteps steps={counterSteps} currentStep={0} />}
      <CarPage>
        <View style={styles.model}>
          <View>
            <Text role="heading" aria-level={2} weight="bold" numberOfLines={1} style={car.large}>
              {carSelected.model}
            </Text>
            <Text numberOfLines={1} style={car.body}>
              {carSelected.modelCategory}
            </Text>
          </View>
          <FittedImage uri={carSelected.modelPictureUrl} width="100%" height={120} />
          <SpecialInfo propertys={CarIconManager.facilityShort(carSelected.facilities)} />
        </View>
        <View>
          <Text role="heading" aria-level={2} weight="semibold" style={car.large}>
            {t('carRental.car.selected')}
          </Text>
          {carSelected.companyList.map((company) => (
            <CompanyRow key={company.companyName} company={company} onPress={() => choose(company)} />
          ))}
        </View>
      </CarPage>
    </View>
  );
});

/**
 * One company with its lowest pay-now price. With one counter the row shows that counter's address
 * in plain text; with 3 it shows an underlined text that is given the number 3, a hint that a
 * choice follows.
 */
function CompanyRow({ company, onPress }: { company: CarCompanyOffer; onPress: () => void }) {
  const { t } = useTranslation();
  const car = useCarStyles();
  const [first, second] = company.counterPickupList;
  // A company without a pick-up counter gets no row, so choose isn't called for an empty list.
  if (!first) return null;
  return (
    <>
      <ChoiceRow
        testID="company"
        title={company.companyName}
        logo={company.companyLogoUrl}
        price={company.companyLowestPricePayNow}
        currency={company.companyCurrencyCode}
        onPress={onPress}
      >
        <Text underline={!!second} numberOfLines={2} style={[car.note, second && car.link]}>
          {second ? t('carRental.car.selected1', { value: company.counterPickupList.length }) : first.address}
        </Text>
      </ChoiceRow>
      <HairlineDivider />
    </>
  );
}

const styles = StyleSheet.create({ model: { gap: 8 } });
