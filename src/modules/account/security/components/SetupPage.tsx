import type { ReactNode } from 'react';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTranslation } from '@/core/locale/useTranslation';
import { SheetPage } from '../../components/SheetPage';

type Props = {
  /** A label. */
  note: string;
  /** The account's default address or number, and what stands in its place when there is none. */
  value?: string;
  placeholder: string;
  onNext: () => void;
  /** The field for another one. */
  children: ReactNode;
};

/** Asks where the codes of a second factor are to go. */
export function SetupPage({ note, value, placeholder, onNext, children }: Props) {
  const { t } = useTranslation();
  return (
    <SheetPage buttons={<SubmitButton text={t('set.up.2fa.button.next')} onPress={onNext} />}>
      <TextStyled size="textSmall" color="textBody">
        {t(note)}
      </TextStyled>
      <TextInput editable={false} placeholder={placeholder} value={value} />
      {children}
    </SheetPage>
  );
}
