/*
 * Lays out one row with an airline logo, whatever ticket content the caller passes, and a verdict
 * made of an icon and a text. The single flag picks the icon, its colour and the text's colour
 * together, while the wording comes from the caller, who must keep it in step with the flag.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { AirlineImage } from '../AirlineImage';

type Props = {
  airlineImage: readonly string[];
  /** Tells whose ticket it is. */
  children: ReactNode;
  allow: boolean;
  /** The same in words. */
  text: string;
};

/** A ticket, and whether something can be done with it. */
export function TicketVerdict({ airlineImage, children, allow, text }: Props) {
  const styles = useStyles();
  const { icon } = useTheme().color;
  const { Check_Fill_20px, Close_Fill_20px } = ImageManager.v2.icon20;
  return (
    <View style={styles.row}>
      <AirlineImage airlineImage={airlineImage} />
      <View style={styles.ticket}>{children}</View>
      <View style={styles.verdict}>
        <SVGBase
          xml={allow ? Check_Fill_20px : Close_Fill_20px}
          width={20}
          height={20}
          color={allow ? icon.complete : icon.fillEmpty}
        />
        <Text style={[styles.text, allow && styles.allowed]}>{text}</Text>
      </View>
    </View>
  );
}

/**
 * The verdict takes at most 42% of the row, 147 of 350 points for example, and its text wraps
 * inside that; the ticket's flex takes what is left. The allowed style sets just a colour, so it
 * has to come after the text style in the array to win.
 */
const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  ticket: { flex: 1 },
  verdict: { maxWidth: '42%', flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1, fontSize: FontManager.extraSmall, color: typography.textBody },
  allowed: { color: typography.textComplete },
}));
