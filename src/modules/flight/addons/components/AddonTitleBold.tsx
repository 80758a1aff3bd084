import { Text, type TextProps } from '@/common/components/Base/Text';

/** Titles, names and prices of the add-on screens. */
export const AddonTitleBold = (props: TextProps) => <Text weight="bold" {...props} />;
