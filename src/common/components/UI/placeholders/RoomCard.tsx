import { View, type ViewProps } from 'react-native';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/** The outer frame of a placeholder that looks like a room's card; `isRecommend` gives it a blue rim. */
export function WrapRoomCardRecommend({ isRecommend, style, ...rest }: ViewProps & { isRecommend?: boolean }) {
  const styles = useStyles();
  return <View {...rest} style={[styles.outer, isRecommend && styles.rim, style]} />;
}

/** The white frame inside it. */
export const WrapRoomCard = ({ style, ...rest }: ViewProps) => <View {...rest} style={[useStyles().inner, style]} />;

const useStyles = themedStyles(({ background, icon }) => ({
  outer: { borderRadius: 12, backgroundColor: background.white, boxShadow: '0px 0px 4px rgba(0, 0, 0, 0.2)' },
  rim: { padding: 1, backgroundColor: icon.fillPrimary },
  inner: { paddingTop: 12, borderRadius: 12, backgroundColor: background.white },
}));
