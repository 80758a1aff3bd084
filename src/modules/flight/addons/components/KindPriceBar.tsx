import { observer } from 'mobx-react-lite';
import { MainPriceBar } from '@/common/components/UI/priceBars/MainPriceBar';
import { useTranslation } from '@/core/locale/useTranslation';
import type { AddonKind } from '../models/addonKinds';
import { useAddons } from './useAddons';

type Props = { kind: AddonKind; disabled?: boolean; onDone: () => void };

/** The total, what is picked of a kind, and Done. */
export const KindPriceBar = observer(function KindPriceBar({ kind, disabled, onDone }: Props) {
  const addons = useAddons();
  const { t } = useTranslation();
  if (addons.loading) return null;
  return (
    <MainPriceBar
      dataContent={addons.productPriceData(kind)}
      textButton={t('add.on.button.done')}
      disabledSubmit={disabled}
      onSubmit={onDone}
      styleButton={BUTTON}
    />
  );
});

// Leaves the line of picks its room.
const BUTTON = { width: 104 };
