import type { NativeStackHeaderProps, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { useInsets } from '@/common/functions/hook/useInsets';
import { NAVBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { Fade } from './Fade';
import { labelWithBadge } from './labelWithBadge';
import { SVGBase } from './pictures/SVGBase';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { FontManager } from './theme/FontManager';
import { useTheme } from './theme/ThemeProvider';
import { themedStyles } from './theme/themedStyles';

/** The `navigation` of any screen in a stack. */
type Navigation = { pop: () => void };

type TitleProps = { title?: string; subTitle?: string; titleColor?: string };

/** The title of a header, with a smaller line below when there is one. */
export function HeaderTitle({ title, subTitle, titleColor }: TitleProps) {
  const styles = useStyles();
  return (
    <View style={styles.titleBlock}>
      <Text
        role="heading"
        aria-level={1}
        weight="semibold"
        numberOfLines={1}
        style={[styles.title, !!titleColor && { color: titleColor }]}
      >
        {title}
      </Text>
      {!!subTitle && (
        <Text numberOfLines={1} style={styles.subTitle}>
          {subTitle}
        </Text>
      )}
    </View>
  );
}

/** The chevron at the left edge of a header: leaves the screen, unless it is given something else to do. */
export function ButtonBack(props: { navigation: Navigation; color?: string; onPress?: () => void }) {
  const { navigation, color, onPress } = props;
  const styles = useStyles();
  const { icon } = useTheme().color;
  const { t } = useTranslation();
  return (
    <Touchable
      accessibilityLabel={t('navbar.back')}
      hitSlop={2}
      onPress={onPress ?? (() => navigation.pop())}
      style={styles.back}
    >
      <SVGBase xml={ImageManager.v2.icon24.Left_24px} color={color ?? icon.secondary} />
    </Touchable>
  );
}

type RightButtonItem = {
  icon: string;
  onPress?: () => void;
  /** Drawn in the main colour. */
  active?: boolean;
  /** Wins over `active`; "" leaves the picture its own colours. */
  iconColor?: string;
  /** Shown on a red dot unless it is 0 or empty. */
  badgeValue?: number | string;
  /** The style of the icon; `ButtonRight` does not read it. */
  style?: StyleProp<ViewStyle>;
  /** What a screen reader says. */
  label?: string;
};
type RightButtonsProps = { items: readonly RightButtonItem[] };

function RightButtons({ items, style, plain }: RightButtonsProps & { style?: ViewStyle; plain?: boolean }) {
  const styles = useStyles();
  const { icon } = useTheme().color;
  return (
    <View style={[styles.rightRow, style]}>
      {items.map(({ badgeValue, ...item }, index) => (
        <Touchable
          // biome-ignore lint/suspicious/noArrayIndexKey: the buttons of a header keep their places
          key={index}
          accessibilityLabel={labelWithBadge(item.label, badgeValue)}
          // Between two buttons the reach of the second would lie over the first.
          hitSlop={{ left: index === 0 ? 8 : 0, right: index === items.length - 1 ? 8 : 0 }}
          onPress={item.onPress}
          style={styles.rightButton}
        >
          <View>
            <SVGBase
              xml={item.icon}
              color={item.iconColor ?? (item.active ? icon.fillPrimary : icon.secondary)}
              style={plain ? undefined : item.style}
            />
            {!!badgeValue && (
              <View style={styles.badge}>
                <Text style={styles.badgeText}>{`${badgeValue}`}</Text>
              </View>
            )}
          </View>
        </Touchable>
      ))}
    </View>
  );
}

const AT_RIGHT: ViewStyle = { position: 'absolute', right: 0 };

/** The buttons at the right edge of a header. */
export const ButtonRight = ({ items }: RightButtonsProps) => <RightButtons items={items} style={AT_RIGHT} plain />;
export const ButtonRightShare = ({ items }: RightButtonsProps) => <RightButtons items={items} style={AT_RIGHT} />;
/** The same buttons where the caller puts them. */
export const ButtonRightNoAbs = ({ items }: RightButtonsProps) => <RightButtons items={items} />;

type HeaderViewProps = {
  navigation: Navigation;
  title?: string;
  subTitle?: string;
  rightButtons?: readonly RightButtonItem[];
  /** Fades the bar out; the room of the phone's own bar stays. */
  hidden?: boolean;
};

/** The header that a screen draws by itself, its stack's being hidden. */
export function HeaderView({ navigation, title, subTitle, rightButtons, hidden }: HeaderViewProps) {
  const styles = useStyles();
  const { icon } = useTheme().color;
  const { top } = useInsets();
  return (
    <View style={{ paddingTop: top }}>
      <Fade visible={!hidden}>
        <View style={styles.bar}>
          <View style={styles.titleOverBar}>
            <HeaderTitle title={title} subTitle={subTitle} />
          </View>
          <ButtonBack navigation={navigation} color={icon.fillPrimary} />
          {rightButtons && <ButtonRight items={rightButtons} />}
        </View>
      </Fade>
    </View>
  );
}

/** Draws the header options of a stack's screen, in the same way on every platform. */
function StackHeader({ options, back }: NativeStackHeaderProps) {
  const styles = useStyles();
  const { top } = useInsets();
  const { headerTitle, headerLeft, headerRight, headerTransparent, headerStyle } = options;
  const side = { canGoBack: !!back };
  return (
    <View style={[{ paddingTop: top }, !headerTransparent && styles.header, headerStyle]}>
      <View style={[styles.bar, headerTransparent && styles.transparent]}>
        <View style={styles.titleOverBar}>
          {typeof headerTitle === 'function' ? (
            headerTitle({ children: options.title ?? '' })
          ) : (
            <HeaderTitle title={headerTitle ?? options.title} />
          )}
        </View>
        {headerLeft?.(side)}
        {headerRight?.(side)}
      </View>
    </View>
  );
}

const nothing = () => null;
const stackHeader = (props: NativeStackHeaderProps) => <StackHeader {...props} />;

function MainBack({ navigation }: { navigation: Navigation }) {
  return <ButtonBack navigation={navigation} color={useTheme().color.icon.fillPrimary} />;
}

/** Header options for a screen of a stack: a centred title and a way back. */
export function getNormalNavbar(
  navigation: Navigation,
  _route: unknown,
  title: string,
  subtitle?: string,
  hideBack = false,
  titleColor?: string,
): NativeStackNavigationOptions {
  return {
    header: stackHeader,
    headerShown: true,
    headerTitleAlign: 'center',
    headerShadowVisible: false,
    headerBackTitle: '',
    headerTitle: () => <HeaderTitle title={title} subTitle={subtitle} titleColor={titleColor} />,
    headerLeft: hideBack ? nothing : () => <MainBack navigation={navigation} />,
    headerRight: nothing,
  };
}

/** The same with a picture, in its own colours, at the right edge. */
export function getNormalNavbarWithIcon(
  navigation: Navigation,
  route: unknown,
  title: string,
  icon: string,
  width = 48,
  height = 48,
  subtitle?: string,
  hideBack = false,
  titleColor?: string,
): NativeStackNavigationOptions {
  return {
    ...getNormalNavbar(navigation, route, title, subtitle, hideBack, titleColor),
    headerRight: () => <HeaderPicture icon={icon} width={width} height={height} />,
  };
}

/** The same over the top of the screen's content, which shows through. */
export function getTransparentNavbar(...options: Parameters<typeof getNormalNavbar>): NativeStackNavigationOptions {
  return { ...getNormalNavbar(...options), headerTransparent: true };
}

function HeaderPicture({ icon, width, height }: { icon: string; width: number; height: number }) {
  return (
    <View style={useStyles().picture}>
      <SVGBase xml={icon} width={width} height={height} />
    </View>
  );
}

const useStyles = themedStyles(({ background, icon, typography }) => ({
  header: { backgroundColor: background.white },
  bar: {
    height: NAVBAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: background.white,
  },
  transparent: { backgroundColor: 'transparent' },
  titleOverBar: { position: 'absolute', width: '100%', height: '100%', paddingHorizontal: 60 },
  titleBlock: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: FontManager.small, textAlign: 'center', color: typography.textPrimary },
  // The room between the lines belongs above and below them.
  subTitle: { marginTop: -4, fontSize: FontManager.extraSmall, textAlign: 'center', color: typography.textBody },
  back: {
    position: 'absolute',
    left: 0,
    width: 60,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: {
    position: 'absolute',
    right: 0,
    width: 60,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
  },
  rightRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginRight: 20 },
  rightButton: { width: 28, height: NAVBAR_HEIGHT - 10, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: -4,
    right: -7,
    width: 12,
    height: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: icon.error,
  },
  badgeText: {
    fontSize: FontManager.bage,
    lineHeight: Platform.OS === 'android' ? 13 : 11,
    color: typography.textWhite,
  },
}));
