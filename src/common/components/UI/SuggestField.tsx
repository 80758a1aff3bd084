import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SearchField } from '@/common/components/Base/inputs/SearchField';
import { Title } from '@/common/components/Base/Title';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';

type Props = Omit<ComponentProps<typeof SearchField>, 'onChangeText' | 'onClear'> & {
  /** Stand over the field. */
  title: string;
  icon: string;
  onChangeText: (text: string) => void;
  /** Empties the text when absent. */
  onClear?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The field at the head of a screen that suggests while it is typed. The suggestions scroll beneath it. */
export function SuggestField({ title, icon, style, ...field }: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.top, !!field.value && styles.overSuggestions, style]}>
      <Title isCaption type="iconShadow" icon={icon} text={title} />
      <SearchField onClear={() => field.onChangeText('')} {...field} />
    </View>
  );
}

const useStyles = themedStyles(({ background }) => ({
  top: { gap: 8, paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingBottom: 8, backgroundColor: background.white },
  overSuggestions: { zIndex: 1, ...shadows.bar },
}));
