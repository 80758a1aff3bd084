/*
 * Turns a transfer party into three labelled rows, returned as a fragment so that they become
 * direct children of the surrounding box and take its spacing.
 */
import { useTranslation } from '@/core/locale/useTranslation';
import type { TransferParty } from '../../models/TransferPreview';
import { PanelRow } from './Panel';

export function AccountRows({ accountName, accountNumber, program }: TransferParty) {
  const { t } = useTranslation();
  return (
    <>
      <PanelRow label={t('kudora.account.name.text')} value={accountName} />
      <PanelRow label={t('kudora.account.number.text')} value={accountNumber} />
      <PanelRow label={t('kudora.account.program.text')} value={program} />
    </>
  );
}
