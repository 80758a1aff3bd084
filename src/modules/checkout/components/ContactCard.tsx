import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = {
  name: string;
  /** Markup; stands before the name. */
  picture?: string;
  email?: string;
  phone?: string;
  /** Further ways to reach the person; `picture` is markup. A line without a text is left out. */
  lines?: readonly { readonly picture: string; readonly text?: string }[];
  /** A pill beside the name: what the person is to the booking. */
  tag?: string;
  onPress?: () => void;
  /** The trip is over or cancelled. */
  isGrey?: boolean;
  /** Stands beside the name. */
  children?: ReactNode;
};

/** A person of a booking, and how to reach them. */
export function ContactCard({ name, picture: mark, email, phone, lines = [], tag, onPress, isGrey, children }: Props) {
  const styles = useStyles();
  const { icon } = useTheme().color;
  const tint = isGrey ? icon.disable : icon.fillPrimary;
  const grey = isGrey && { color: icon.disable };
  const ways = [
    { picture: ImageManager.v2.icon16.Mail_16px, text: email },
    { picture: ImageManager.v2.icon16.Phone_16px, text: phone },
    ...lines,
  ].filter(({ text }) => text);
  return (
    <Card onPress={onPress} style={styles.card}>
      <View style={styles.row}>
        {!!mark && <SVGBase xml={mark} width={16} height={16} color={tint} />}
        <Text weight="semibold" style={[styles.text, grey]}>
          {name}
        </Text>
        {!!tag && (
          <View style={[styles.tag, { backgroundColor: isGrey ? icon.disable : icon.complete }]}>
            <Text style={styles.tagText}>{tag}</Text>
          </View>
        )}
        {children}
      </View>
      {ways.map(({ picture, text }) => (
        <View key={picture} style={styles.row}>
          <SVGBase xml={picture} width={16} height={16} color={tint} />
          <Text numberOfLines={2} style={[styles.text, grey]}>
            {text}
          </Text>
        </View>
      ))}
    </Card>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  card: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1, minWidth: 0 }, // an address is one long word
  tag: { paddingHorizontal: 8, borderRadius: 12 },
  tagText: { fontSize: FontManager.bage, color: typography.textWhite },
}));
