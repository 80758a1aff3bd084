/*
 * Draws one input for the contact and one for each visitor of each booked item, all read from the
 * party that it is given. Nothing is stored here: a press only tells the caller which row it was,
 * and a name replaces the placeholder once the party holds a person for that place. The party is
 * prepared when the view mounts and cleared when it goes. The price bar, and with it the way to
 * `onContinue`, is there only while the party is complete.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect } from 'react';
import { Title } from '@/common/components/Base/Title';
import { useTranslation } from '@/core/locale/useTranslation';
import { Section } from '@/modules/checkout/components/Section';
import { StepFrame } from '@/modules/checkout/components/StepFrame';
import { type BookedItem, rowKey } from '../../models/BookedItem';
import type { BookingLabels } from '../../models/BookingLabels';
import { personName, type SavedPerson } from '../../models/SavedPerson';
import { capitalize, getPaxTypeLabel } from '../../models/visitorLabels';
import type { BookingParty } from '../../stores/BookingParty';
import { BookedCards } from '../BookedCards';
import { BookingPriceBar } from '../price/BookingPriceBar';
import { ItemBox } from '../price/ItemBox';
import { ActivitiesInput } from './ActivitiesInput';

type Props = {
  party: BookingParty;
  labels: BookingLabels;
  /** Stands under the cards. */
  banner?: ReactNode;
  /** How a saved person is named; without their title when absent. */
  nameOf?: (person: SavedPerson) => string;
  /** Follows the visitors of an item. */
  renderExtras?: (item: BookedItem) => ReactNode;
  onContact: () => void;
  /** `slotName` is "Adult 2". */
  onVisitor: (item: BookedItem, position: number, slotName: string) => void;
  /**
   * Can be reached only from the price bar, so it is not called before `party.isComplete` holds.
   */
  onContinue: () => void;
};

/** "Adult 2", counted within the price row, after the market where there is one. */
function slotNames({ visitors }: BookedItem): readonly string[] {
  return visitors.map(({ row }, position) => {
    // The slice ends with the visitor itself, so the count starts at 1. Rows of Adult, Adult,
    // Child give 1, 2, 1, because only visitors with the same row key are counted together.
    const number = visitors.slice(0, position + 1).filter((each) => rowKey(each.row) === rowKey(row)).length;
    const market = row.requiredTarget?.name ? `(${capitalize(row.requiredTarget.name)}) ` : '';
    return `${market}${getPaxTypeLabel(row.paxType)} ${number}`;
  });
}

/** The first step of a booking: who is coming. Each row opens a form, and what they saved goes with the step. */
export const InformationView = observer(function InformationView(props: Props) {
  const { party, labels, banner, nameOf = personName, renderExtras, onContact, onVisitor, onContinue } = props;
  const { t } = useTranslation();
  // Read while an observer renders, so a change to observable state behind them draws the view
  // again.
  const { items, contact } = party;
  const { information } = labels;
  useEffect(() => {
    // Not awaited: the first render shows what the party already holds.
    void party.prepare();
    // Runs on unmounting and also when another party is passed in; the closure still holds the
    // earlier party, so that is the one cleared.
    return () => party.clear();
  }, [party]);
  return (
    <StepFrame
      isUnderHeader
      steps={labels.steps}
      currentStep={0}
      footer={
        party.isComplete && (
          <BookingPriceBar items={items} labels={labels} textButton={t(information.button)} onSubmit={onContinue} />
        )
      }
    >
      <BookedCards
        heading={t(information.header)}
        items={items}
        footerLabel={labels.cardFooter}
        countLabel={labels.itemCount}
      />
      {banner}
      <Title type="normal" text={t(labels.myDetail)} />
      <Section title={t(information.contact)} required>
        <ActivitiesInput
          value={contact && nameOf(contact)}
          placeholder={t(information.contactPlaceholder)}
          onPress={onContact}
        />
      </Section>
      {items.map((item) => (
        <Section key={item.key} title={t(information.visitors)} required>
          {items.length > 1 && <ItemBox description={item.activityName} date={item.serviceDate} />}
          {slotNames(item).map((name, position) => {
            // Slot names and people are matched by position alone, so both lists must keep the
            // same order. A position without a person gives undefined, which leaves the slot name
            // showing as the placeholder.
            const person = party.visitorsOf(item)[position];
            return (
              <ActivitiesInput
                // biome-ignore lint/suspicious/noArrayIndexKey: a visitor is known by their position
                key={position}
                value={person && nameOf(person)}
                placeholder={name}
                onPress={() => onVisitor(item, position, name)}
              />
            );
          })}
          {renderExtras?.(item)}
        </Section>
      ))}
    </StepFrame>
  );
});
