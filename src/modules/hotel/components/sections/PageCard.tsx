import { View, type ViewProps } from 'react-native';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';

/** The white body of a page, which lies over the lower edge of its pictures. */
export const PageCard = ({ style, ...rest }: ViewProps) => <View {...rest} style={[useStyles().card, style]} />;

const useStyles = themedStyles(({ background }) => ({
  card: {
    marginTop: -26,
    paddingTop: 16,
    paddingHorizontal: MAIN_PADDINGHORIZONTAL,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: background.white,
  },
}));
