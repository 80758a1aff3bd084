import { View, type ViewProps } from 'react-native';
import { MAIN_PADDINGHORIZONTAL, NAVBAR_HEIGHT } from '@/core/constants';
import { SVGBase } from '../Base/pictures/SVGBase';
import { themedStyles } from '../Base/theme/themedStyles';

/** The row over a scrolled list: the product's picture, and the lines that say what was searched for. */
export function CompactSearchBar({ icon, style, children, ...view }: ViewProps & { icon: string }) {
  const styles = useStyles();
  return (
    <View {...view} style={[styles.bar, style]}>
      <SVGBase xml={icon} width={40} height={40} />
      <View style={styles.texts}>{children}</View>
    </View>
  );
}

const useStyles = themedStyles(({ background }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: NAVBAR_HEIGHT,
    paddingHorizontal: MAIN_PADDINGHORIZONTAL,
    backgroundColor: background.white,
  },
  texts: { flex: 1 },
}));
