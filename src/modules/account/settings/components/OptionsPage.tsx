import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { PlainCard } from '@/common/components/Base/Card';
import { useTranslation } from '@/core/locale/useTranslation';
import type { SettingOption } from '@/core/lookups/SettingOption';
import { SheetPage } from '../../components/SheetPage';

type Props = {
  options: readonly SettingOption[];
  renderOption: (option: SettingOption) => ReactNode;
  /** The label of the button, which is there while it has something to do. */
  button?: string;
  onSave?: () => void;
};

/** A card with the options that are offered. */
export function OptionsPage({ options, renderOption, button, onSave }: Props) {
  const { t } = useTranslation();
  return (
    <SheetPage buttons={button && onSave && <Button type="solid" size="large" text={t(button)} onPress={onSave} />}>
      <PlainCard>
        <View accessibilityRole="radiogroup">{options.filter(({ visible }) => visible).map(renderOption)}</View>
      </PlainCard>
    </SheetPage>
  );
}
