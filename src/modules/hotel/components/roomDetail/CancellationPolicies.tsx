/*
 * Turns a room's cancellation steps into a vertical timeline, each step with a dot, a line, a
 * title and a date. The timeline can be used alone, in a small size too, or under a section
 * heading as on a room's page. Steps are drawn in the order given, with no sorting here, so the
 * caller must pass them in the order they apply.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { useTranslation } from '@/core/locale/useTranslation';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import { HotelTagsManager } from '../../managers/HotelTagsManager';
import type { ModelcancellationPolicies } from '../../models/rooms/ModelcancellationPolicies';
import { DotType, LineV } from '../sections/DotType';
import { HotelSectionTitle } from '../sections/HotelSectionTitle';
import { WrapItem, WrapItemDetail } from '../sections/WrapItem';

type Steps = readonly ModelcancellationPolicies[];
type ItemProps = { type: ModelcancellationPolicies['type']; title: string; date: string; isSmall?: boolean };

/**
 * Keyed by the step's type, which also picks the dot, so title and dot change together. A new type
 * needs a colour here.
 */
const TITLE_COLOURS = { complete: 'textComplete', primary: 'textButton', error: 'textError' };

/**
 * The row stretches both columns to one height, so the marks column is as tall as the texts with
 * their lower padding of 12. That padding is what parts one step from the next.
 */
function ItemCancellationPolicies({ type, title, date, isSmall }: ItemProps) {
  return (
    <View style={styles.step}>
      <View style={styles.marks}>
        <DotType type={type} />
        <LineV />
      </View>
      <View style={styles.texts}>
        <TextStyled weight="semibold" size={isSmall ? 'extraSmall' : 'textSmall'} color={TITLE_COLOURS[type]}>
          {title}
        </TextStyled>
        <TextStyled size={isSmall ? 'bage' : 'extraSmall'} color="textPlaceholder">
          {date}
        </TextStyled>
      </View>
    </View>
  );
}

/** What cancelling costs, step by step. A step whose start cannot be written has no date. */
export function CancellationPoliciesTimeline({ steps, isSmall }: { steps: Steps; isSmall?: boolean }) {
  const { t } = useTranslation();
  return (
    <WrapItem>
      <WrapItemDetail isMarginBottom>
        {steps.map((step, place) => {
          // An empty date is passed on as it is; translating it would leave a sentence with a gap
          // where the date belongs.
          const date = HotelTagsManager.dateFomat(step.from);
          // The step's key chooses the sentence, and every figure is supplied whichever it is, so
          // a sentence can use those it needs. The refund amount is rounded down before it is
          // formatted, so 1999.9 is written as 1,999 and the refund is not overstated.
          const title = t(step.key, {
            value: NumberFormat.numberWithCommas(Math.floor(step.refundAmount)),
            value2: NumberFormat.numberWithCommas(step.refundPercent, true),
            value3: NumberFormat.numberWithCommas(step.chargesAmount, true),
            currency: CurrencyManager.getSymbol(step.currency),
          });
          return (
            <ItemCancellationPolicies
              key={String(place)}
              type={step.type}
              title={`${title} `}
              date={date && t(`hotel.date.${step.action}`, { date })}
              isSmall={isSmall}
            />
          );
        })}
      </WrapItemDetail>
    </WrapItem>
  );
}

/** The timeline as a section of a room's page. */
export function CancellationPolicies(props: { cancellationPolicies: Steps; titleStyle?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  return (
    <View>
      <HotelSectionTitle text={t('hotel.room.booking.title.cancellation.policy')} style={props.titleStyle} />
      <CancellationPoliciesTimeline steps={props.cancellationPolicies} />
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: 8 },
  marks: { alignItems: 'center', paddingTop: 3 },
  texts: { flex: 1, paddingBottom: 12 },
});
