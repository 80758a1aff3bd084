/*
 * Writes the surcharge texts below a price, or nothing unless `isSurcharge` is set.
 */
import { TextStyled } from '@/common/components/Base/TextStyled';
import type { ModelSurcharge } from '../../models/booking/ModelBookingHeader';

export function SurchargeIncludedAndExcluded({ surcharge }: { surcharge?: ModelSurcharge }) {
  if (!surcharge?.isSurcharge) return null;
  // Filtering first keeps a missing text from leaving a blank line.
  return (
    <TextStyled size="extraBage" weight="semibold" color="textBody">
      {[surcharge.included, surcharge.excluded].filter(Boolean).join('\n')}
    </TextStyled>
  );
}
