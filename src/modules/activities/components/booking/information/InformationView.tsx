import { observer } from 'mobx-react-lite';
import { type ReactNode, useLayoutEffect } from 'react';
import { Loading } from '@/common/components/Base/loading/Loading';
import { Title } from '@/common/components/Base/Title';
import { useTranslation } from '@/core/locale/useTranslation';
import { Section } from '@/modules/checkout/components/Section';
import { StepFrame } from '@/modules/checkout/components/StepFrame';
import type { BookedItem } from '../../../models/booking/BookedItem';
import type { BookingLabels } from '../../../models/booking/BookingLabels';
import { type PersonNames, personName } from '../../../models/booking/SavedPerson';
import type { BookingParty } from '../../../stores/booking/BookingParty';
import { BookedCards } from '../BookedCards';
import { BookingPriceBar } from '../price/BookingPriceBar';
import { VisitorSection } from '../VisitorSection';
import { ActivitiesInput } from './ActivitiesInput';

type Props = {
  party: BookingParty;
  labels: BookingLabels;
  /** Stands under the cards. */
  banner?: ReactNode;
  /** Nothing shows before the lists of the forms have come. */
  waitsForLists?: boolean;
  /** Each item's visitors stand under the name of its package. */
  byPackage?: boolean;
  /** How the saved people are named; without their titles when absent. */
  names?: PersonNames;
  /** What an item's rows say until they are filled. */
  slotNames: (item: BookedItem) => readonly string[];
  /** Follows the visitors of an item. */
  renderExtras?: (item: BookedItem) => ReactNode;
  onContact: () => void;
  /** `slotName` is "Adult 2". */
  onVisitor: (item: BookedItem, position: number, slotName: string) => void;
  onContinue: () => void;
};

/** The first step of a booking: who is coming. Each row opens a form, and what they saved goes with the step. */
export const InformationView = observer(function InformationView(props: Props) {
  const { party, labels, banner, byPackage, slotNames, renderExtras, onContact, onVisitor, onContinue } = props;
  const { names = { contact: personName, visitor: personName } } = props;
  const { t } = useTranslation();
  const { items, contact } = party;
  const { information } = labels;
  useLayoutEffect(() => {
    void party.prepare();
    return () => party.clear();
  }, [party]);
  if (props.waitsForLists && party.isInitailizeFormData) return <Loading />;
  return (
    <StepFrame
      isUnderHeader
      steps={labels.steps}
      currentStep={0}
      footer={
        party.canGotoConfirmStep && (
          <BookingPriceBar
            listedAs={byPackage ? 'activityName' : 'packageName'}
            items={items}
            labels={labels}
            textButton={t(information.button)}
            onSubmit={onContinue}
          />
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
          value={contact && names.contact(contact)}
          placeholder={t(information.contactPlaceholder)}
          onPress={onContact}
        />
      </Section>
      {items.map((item) => (
        <VisitorSection
          key={item.key}
          item={item}
          heading={t(information.visitors)}
          byPackage={byPackage}
          isOneOfSeveral={items.length > 1}
          required
        >
          {slotNames(item).map((name, position) => {
            const person = party.visitorsOf(item)[position];
            return (
              <ActivitiesInput
                // biome-ignore lint/suspicious/noArrayIndexKey: a visitor is known by their position
                key={position}
                value={person && names.visitor(person)}
                placeholder={name}
                onPress={() => onVisitor(item, position, name)}
              />
            );
          })}
          {renderExtras?.(item)}
        </VisitorSection>
      ))}
    </StepFrame>
  );
});
