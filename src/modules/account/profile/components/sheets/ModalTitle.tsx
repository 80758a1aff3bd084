/*
 * Lists the titles from TitleNameManager in a sheet and hands the pressed one to the caller, who
 * also has to close it.
 */
import { ListSheet } from '@/common/components/UI/pickers/ListSheet';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { t } from '@/core/locale/Translations';
import { TitleNameManager } from '../../../lookups/TitleNameManager';
import type { TitleName } from '../../../models/TitleName';

type Props = { visible: boolean; onClose: () => void; onPress: (title: TitleName) => void };

/**
 * The English name comes first in either case. With name_en "Mr" and name "X", the Thai locale
 * shows "Mr  (X)" and others show just "Mr".
 */
const textOf = ({ name, name_en }: TitleName) => (LocaleManager.locale === 'th' ? `${name_en}  (${name})` : name_en);

export const ModalTitle = ({ onPress, ...sheet }: Props) => (
  <ListSheet
    {...sheet}
    label={t('account.profile.title.title')}
    lines={TitleNameManager.titleName.map((title) => ({
      key: title._id,
      text: textOf(title),
      onPress: () => onPress(title),
    }))}
  />
);
