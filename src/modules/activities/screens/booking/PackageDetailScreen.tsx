/*
 * Lists the sections handed over by the route, led by a cancellation section made from the
 * policy's type.
 */
import { View } from 'react-native';
import { useTranslation } from '@/core/locale/useTranslation';
import { StepFrame } from '@/modules/checkout/components/StepFrame';
import { DetailSections } from '../../components/DetailSections';
import { cancellationSection } from '../../models/cancellationSection';
import type { ActivitiesScreenProps } from '../../routes';

/** The terms of one package, and what it includes. */
export function PackageDetailScreen({ route }: ActivitiesScreenProps<'ActivitiesPackageDetail'>) {
  const { detail, cancellation } = route.params;
  // Nothing of the result is taken: the cancellation texts come from `t` inside the model, and
  // this hook is the screen's own tie to the language.
  useTranslation();
  // A null policy gives an undefined type, which ends in the non-refundable line.
  return (
    <StepFrame isUnderHeader>
      <View>
        <DetailSections
          sections={[cancellationSection(cancellation.freeCancellation?.type), ...detail]}
          isConditional
        />
      </View>
    </StepFrame>
  );
}
