import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = {
  text: string;
  /** The same as the card's frame. */
  color: string;
  /** Without it the strip belongs to a card that is one touch area. */
  onPress?: () => void;
  disabled?: boolean;
  'aria-expanded'?: boolean;
  accessibilityLabel?: string;
  /** Shown in place of the chevron. */
  children?: ReactNode;
};

/** The strip along the lower edge of the card of what is booked: it leads to more of it. */
export function CardFoot({ text, color, children, ...press }: Props) {
  const styles = useStyles();
  const { icon } = useTheme().color;
  const style = [styles.strip, { backgroundColor: color }];
  const content = (
    <>
      <Text weight="semibold" style={styles.text}>
        {text}
      </Text>
      {children ?? (
        <SVGBase xml={ImageManager.v2.icon16.Right_S_16px} width={16} height={16} color={icon.strokeWhite} />
      )}
    </>
  );
  if (!press.onPress) return <View style={style}>{content}</View>;
  return (
    <Touchable {...press} style={style}>
      {content}
    </Touchable>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  strip: { minHeight: 36, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  text: { fontSize: FontManager.extraSmall, color: typography.textWhite },
}));
