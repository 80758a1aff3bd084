import { cloneElement, isValidElement, type PropsWithChildren } from 'react';
import { ActivityIndicator, Platform, RefreshControl, type RefreshControlProps, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { SVGBase } from '../pictures/SVGBase';
import { Touchable } from '../Touchable';
import { shadows } from '../theme/shadows';
import { useTheme } from '../theme/ThemeProvider';
import { themedStyles } from '../theme/themedStyles';

type Props = RefreshControlProps & {
  /** How far down the content has room for a browser's button, at the right. It then takes no row of its own. */
  roomAt?: number;
};

/**
 * The `refreshControl` of every scroll view and list. A browser cannot pull: there a button stands in a row above the
 * content and scrolls away with it. `progressViewOffset` tells of a header that lies over a list: the row is below it.
 */
export function PullToRefresh(props: Props) {
  if (Platform.OS !== 'web') return <RefreshControl {...props} />;
  // A browser's scroll view hands itself to its refresh control.
  const { children: scroller, ...button } = props;
  if (!isValidElement<PropsWithChildren>(scroller)) return null;
  return cloneElement(scroller, {}, props.enabled !== false && <RefreshButton {...button} />, scroller.props.children);
}

function RefreshButton({ refreshing, onRefresh, progressViewOffset: below, roomAt: top }: Props) {
  const { t } = useTranslation();
  const { fillPrimary } = useTheme().color.icon;
  const styles = useStyles();
  return (
    <View
      style={[
        styles.row,
        below !== undefined && [styles.low, { top: below }],
        top !== undefined && [styles.over, { top }],
      ]}
    >
      <Touchable
        accessibilityLabel={t('navbar.refresh')}
        aria-busy={refreshing}
        onPress={() => refreshing || onRefresh?.()}
        style={styles.button}
      >
        {refreshing ? (
          <ActivityIndicator aria-hidden size={16} color={fillPrimary} />
        ) : (
          <SVGBase xml={ImageManager.v2.icon16.Refresh_16px} color={fillPrimary} />
        )}
      </Touchable>
    </View>
  );
}

const useStyles = themedStyles(({ background }) => ({
  row: { alignSelf: 'flex-end', paddingVertical: 4, paddingHorizontal: 16, zIndex: 1 },
  low: { height: 28, paddingTop: 6 }, // such a list leaves the rest above its first card
  over: { position: 'absolute', right: 0 },
  button: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: background.white,
    ...shadows.card,
  },
}));
