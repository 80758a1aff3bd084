import { cloneElement, isValidElement, type PropsWithChildren } from 'react';
import { ActivityIndicator, Platform, RefreshControl, type RefreshControlProps, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { SVGBase } from '../pictures/SVGBase';
import { Touchable } from '../Touchable';
import { shadows } from '../theme/shadows';
import { useTheme } from '../theme/ThemeProvider';
import { themedStyles } from '../theme/themedStyles';

/**
 * The `refreshControl` of every scroll view and list. A browser cannot pull: there a button stands above the content
 * and scrolls away with it. With `progressViewOffset` it takes no room, and lies over the content so far down.
 */
export function PullToRefresh(props: RefreshControlProps) {
  if (Platform.OS !== 'web') return <RefreshControl {...props} />;
  // A browser's scroll view hands itself to its refresh control.
  const { children: scroller, ...button } = props;
  if (!isValidElement<PropsWithChildren>(scroller)) return null;
  return cloneElement(scroller, {}, props.enabled !== false && <RefreshButton {...button} />, scroller.props.children);
}

function RefreshButton({ refreshing, onRefresh, progressViewOffset: top }: RefreshControlProps) {
  const { t } = useTranslation();
  const { fillPrimary } = useTheme().color.icon;
  const styles = useStyles();
  return (
    <View style={[styles.place, top !== undefined && [styles.over, { top }]]}>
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
  place: { alignSelf: 'flex-end', paddingVertical: 4, paddingHorizontal: 16, zIndex: 1 },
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
