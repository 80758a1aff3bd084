/*
 * Shows a contact's name, email and phone number on a card that can be pressed when a handler is
 * given. The grey flag recolours texts and icons alike but leaves the press handler in place, so a
 * caller who wants a still card must leave out onPress.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Card } from '@/common/components/Base/Card';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import type { ContactInfo } from '../../models/booking/ContactInfo';

type Props = {
  contact: ContactInfo;
  onPress?: () => void;
  /** The trip is over or cancelled. */
  isGrey?: boolean;
  /** Stands beside the name. */
  children?: ReactNode;
};

/** Whom the airline writes to and calls. */
export function ContactCard({ contact, onPress, isGrey, children }: Props) {
  const styles = useStyles();
  const { icon } = useTheme().color;
  const tint = isGrey ? icon.disable : icon.fillPrimary;
  // False or undefined when not grey, which a style array skips.
  const grey = isGrey && { color: icon.disable };
  // The picture doubles as the React key below, so each line needs an icon of its own.
  const lines = [
    { picture: ImageManager.v2.icon16.Mail_16px, text: contact.email },
    { picture: ImageManager.v2.icon16.Phone_16px, text: contact.fullPhoneNumberWithoutSymbol },
  ];
  return (
    <Card onPress={onPress} style={styles.card}>
      <View style={styles.row}>
        <Text weight="semibold" numberOfLines={1} style={[styles.text, grey]}>
          {contact.fullname}
        </Text>
        {children}
      </View>
      {lines.map(({ picture, text }) => (
        <View key={picture} style={styles.row}>
          <SVGBase xml={picture} width={16} height={16} color={tint} />
          <Text numberOfLines={1} style={[styles.text, grey]}>
            {text}
          </Text>
        </View>
      ))}
    </Card>
  );
}

/**
 * The name takes all the width that is left, which pushes the children to the right edge and cuts
 * a long name short before it reaches them.
 */
const useStyles = themedStyles(() => ({
  card: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
}));
