/*
 * Draws one chat message as a bubble with its time below. Whether the sender is OWN_USER decides
 * the side, the colours and whether a picture is shown.
 */
import { View } from 'react-native';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { type Message, OWN_USER } from '../models/reports';

/** The member's own stand at the right, the others' at the left with their picture. */
export function ChatMessage({ user, message, date, img }: Message) {
  const styles = useStyles();
  // The only test of whose message it is; the row, column, bubble and text colour below all follow
  // from it.
  const isOwn = user === OWN_USER;
  return (
    <View style={[styles.row, isOwn && styles.ownRow]}>
      {!isOwn && <CachedImage source={{ uri: img }} resizeMode="cover" style={styles.sender} />}
      <View style={[styles.column, isOwn && styles.ownColumn]}>
        <View style={[styles.bubble, isOwn && styles.ownBubble]}>
          <TextStyled selectable size="textSmall" color={isOwn ? 'textWhite' : 'textPrimary'}>
            {message}
          </TextStyled>
        </View>
        <TextStyled size="bage" color="textBody">
          {TextFormatUtil.dateTimeFormat3(date)}
        </TextStyled>
      </View>
    </View>
  );
}

/**
 * The column takes at most 75% of the row and the bubble all of the column: in a row 360 wide, a
 * long text wraps within 270. The picture is round because its radius of 17 is half of 34.
 */
const useStyles = themedStyles(({ background, button }) => ({
  row: { flexDirection: 'row', gap: 8 },
  ownRow: { justifyContent: 'flex-end' },
  sender: { width: 34, height: 34, borderRadius: 17 },
  column: { alignItems: 'flex-start', gap: 2, maxWidth: '75%' },
  ownColumn: { alignItems: 'flex-end' },
  bubble: {
    maxWidth: '100%',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: background.disabled,
  },
  ownBubble: { backgroundColor: button.primaryNormal },
}));
