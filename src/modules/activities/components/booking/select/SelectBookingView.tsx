/*
 * Lays out the booking form of one package: its name, the day, the times, the languages and the
 * visitor counters, with the caller's footer. The choices live in the store; this view reads them
 * and passes presses on, and a new day comes back from the calendar screen through a callback.
 * While the store is loading, has no answer or lacks the package, another view is returned in
 * place of the form. Times and languages appear only if there are any, and the counters only once
 * there is an operation to count for.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SelectTagInput } from '@/common/components/Base/inputs/SelectTagInput';
import { Loading } from '@/common/components/Base/loading/Loading';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import type { CalendarParams } from '@/common/components/UI/Calendar';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import { DateManager } from '@/core/locale/DateManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { NotFoundBlock } from '@/modules/checkout/components/NotFoundBlock';
import { Section } from '@/modules/checkout/components/Section';
import { StepFrame } from '@/modules/checkout/components/StepFrame';
import { localeSelectPackage } from '../../../locale/booking';
import type { ActivitiesSelectBookingStore } from '../../../stores/booking/ActivitiesSelectBookingStore';
import { ProductHeading } from '../ProductHeading';
import { MarketGroups } from './MarketGroups';
import { OptionItems } from './OptionItems';
import { VisitorCardCounter } from './VisitorCardCounter';
import { VisitorTitle } from './VisitorTitle';

type Props = {
  store: ActivitiesSelectBookingStore;
  /** Yes, unless it is false. */
  canChangeDate?: boolean;
  /** Asks again for an activity that did not load. */
  onRetry?: () => void;
  /** The price bar, or other ways on. */
  footer: ReactNode;
};

/** The day, the time and the visitors of one package. */
export const SelectBookingView = observer(function SelectBookingView(props: Props) {
  const { store, canChangeDate = true, onRetry, footer } = props;
  const { t } = useTranslation();
  const { locale } = LocaleManager;
  // `show` decides which counters are drawn. If it has required targets, MarketGroups draws them
  // by market; if that list is empty, the rows come from `itemsOf()` without a market.
  const { selectedPackageData: pack, selectedOperationDetail: show, times, languages } = store;
  const { start } = store.date;
  // The order of these checks matters. Loading comes first, because a package that is not there
  // yet would otherwise be reported as not found.
  if (store.isLoading) return <Loading />;
  // This comes before the check for errors, since it is the one ending that offers a retry.
  if (store.isUnanswered)
    return <LoadFailed title={t('activities.detail.failed.title')} onRetry={onRetry} style={styles.whole} />;
  // From here on `pack` is known to exist, and the code below reads it without asking again.
  if (store.isError || !pack) return <NotFoundBlock text={t('flight.common.not.found.title')} style={styles.whole} />;

  const onPressCalendar = () => {
    // Set before the navigation, so that whatever reads the detail store from then on finds this
    // package rather than one chosen elsewhere.
    store.detailStore.setPackageId(pack.packageId);
    // The calendar opens on the day the store holds now and asks for a single day, not a range.
    const params: CalendarParams = {
      dataStore: { start },
      subtitle: t('flight.when.title'),
      isOneWay: true,
      lang: locale,
      limitMonth: 12,
      isSelectOnlyDateWithDescription: true,
      activeOnlyDateWithDescription: true,
      module: 'activity',
      // The chosen day comes back through this call rather than through route params. The store
      // takes it, and the view redraws as its observer. The spelling of the key is the one that
      // CalendarParams declares, so it cannot be changed here alone.
      onChageInterval: (chosen) => store.selectNewOperationTime(chosen),
    };
    // This view is given no navigation of its own, so it uses the shared one to reach a screen of
    // the main stack.
    DeeplinkManager.navigation.navigate(MainStack.Calendar, { ...params, title: t('flight.title.when') });
  };
  return (
    <StepFrame isUnderHeader footer={footer}>
      <ProductHeading>
        <Text role="heading" aria-level={2} weight="bold" style={styles.name}>
          {pack.packageName}
        </Text>
        <Text style={styles.activity}>{store.detailStore.detailData?.activityName}</Text>
      </ProductHeading>
      <Section>
        <Title type="normal" text={t(localeSelectPackage.calendarTitle)} />
        <SelectTagInput
          tagTitle={t(localeSelectPackage.calendarTagPlacholder)}
          placeholder={t(localeSelectPackage.calendarValuePlacholder)}
          value={DateManager.fullDateFormat(start, locale)}
          tagLabel={DateManager.dayFormat(start, locale).toUpperCase()}
          disabled={!canChangeDate}
          onPress={onPressCalendar}
        />
      </Section>
      {times.length > 0 && (
        <Section>
          <Title type="normal" text={t(localeSelectPackage.departTimeTitle)} />
          <Choices
            options={times.map((id) => ({ id, text: id || t(localeSelectPackage.departTimeWholeDay) }))}
            selected={store.time}
            onSelect={(time) => store.selectTime(time)}
          />
        </Section>
      )}
      {languages.length > 0 && (
        <Section title={t(localeSelectPackage.departTimeSubTitle)}>
          <Choices
            options={languages.map((id) => ({ id, text: id }))}
            selected={store.language}
            onSelect={(language) => store.selectLanguage(language)}
          />
        </Section>
      )}
      {show && (
        <Section>
          <VisitorTitle {...show.allotment} />
          {show.requiredTargets.length > 0 ? (
            <MarketGroups store={store} markets={show.requiredTargets} />
          ) : (
            store.itemsOf().map(([key]) => <VisitorCardCounter key={key} store={store} itemKey={key} />)
          )}
        </Section>
      )}
    </StepFrame>
  );
});

/**
 * `id` goes back to the store and `text` is what is read. They differ for a time with an empty id,
 * which is shown with the whole-day text while the empty id is still what `selectTime` receives.
 * Ids must be unique within a list, as they are also the React keys.
 */
type ChoicesProps = {
  options: readonly { readonly id: string; readonly text: string }[];
  selected?: string;
  onSelect: (id: string) => void;
};

/**
 * Needs no observer of its own: the view above reads the store and passes plain values. When
 * `selected` is undefined no box is marked, since the ids are strings.
 */
const Choices = ({ options, selected, onSelect }: ChoicesProps) => (
  <OptionItems.Container>
    {options.map((option) => (
      <OptionItems.ItemOption
        key={option.id}
        {...option}
        iconSelected={ImageManager.v2.icon16.Check_Fill_16px}
        isSelected={option.id === selected}
        onSelect={onSelect}
      />
    ))}
  </OptionItems.Container>
);

/**
 * Nothing here takes a colour from the theme, so one fixed sheet serves instead of a themed hook.
 */
const styles = StyleSheet.create({
  whole: { flex: 1 },
  name: { marginVertical: 0, fontSize: FontManager.remark },
  activity: { marginVertical: 0, fontSize: FontManager.textSmall },
});
