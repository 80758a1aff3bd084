/*
 * Offers the two vaccination answers in a sheet and passes the pressed one to the caller as a
 * plain string, without closing itself.
 */
import { ListSheet } from '@/common/components/UI/pickers/ListSheet';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = { visible: boolean; selected?: string; onClose: () => void; onPress: (value: string) => void };

/**
 * The keys are the values that go to onPress and are compared with `selected`, so "yes" in small
 * letters would mark no line; only the labels are translated.
 */
const choices = { Yes: 'modal.bottom.vaccinated', No: 'modal.bottom.unvaccinated' };

export function ModalVaccine({ selected, onPress, ...sheet }: Props) {
  const { t } = useTranslation();
  const lines = Object.entries(choices).map(([value, label]) => ({
    key: value,
    text: t(label),
    selected: value === selected,
    onPress: () => onPress(value),
  }));
  return <ListSheet {...sheet} label={t('account.profile.title.covid.vaccine')} weight="semibold" lines={lines} />;
}
