/*
 * Draws one notification as a row of fixed height, with the logo, the title, up to two lines of
 * message and the time. An unread one gets a dot on the logo and a bold, coloured time. The row
 * keeps no state: the caller says what is unread and is handed the notification on a press.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import type { NotificationModel } from '../models/NotificationModel';

/**
 * The row has this height whatever its text. Less the padding of 10 and 6 that leaves 94: 40 for
 * two lines of message, 20 for the time and about 34 for the title.
 */
export const ROW_HEIGHT = 110;

/**
 * The press hands the notification back, so a caller can give all rows the same function. A new
 * function at each render would defeat the memo, which compares props by identity; for the same
 * reason a changed notification must be a new object.
 */
type Props = { notification: NotificationModel; isUnread: boolean; onPress: (notification: NotificationModel) => void };

/** A row of the inbox. */
export const NotificationBanner = memo(function NotificationBanner({ notification, isUnread, onPress }: Props) {
  const styles = useStyles();
  return (
    <Touchable testID="notification" onPress={() => onPress(notification)} style={styles.row}>
      <View style={styles.logo}>
        <SVGBase xml={ImageManager.commons.wendora_noti_logo} />
        {isUnread && <View testID="unread" style={styles.dot} />}
      </View>
      <View style={styles.texts}>
        <Text weight="bold" numberOfLines={1}>
          {notification.title}
        </Text>
        <Text numberOfLines={2} style={styles.small}>
          {notification.message}
        </Text>
        <Text right weight={isUnread ? 'bold' : 'regular'} style={[styles.small, styles.time, isUnread && styles.new]}>
          {TextFormatUtil.dateTimeFormat5(notification.publishTime)}
        </Text>
      </View>
    </Touchable>
  );
});

/**
 * In the row's style list `new` has to follow `small`, as the later colour wins. The automatic top
 * margin of `time` keeps it at the bottom when the message is short.
 */
const useStyles = themedStyles(({ primary, typography, icon, dividers }) => ({
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    gap: 12,
    paddingTop: 10,
    paddingBottom: 6,
    paddingHorizontal: MAIN_PADDINGHORIZONTAL,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividers.defaultBoarder,
  },
  logo: { alignSelf: 'flex-start', marginTop: 4 },
  dot: {
    position: 'absolute',
    top: -3,
    right: -3,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: icon.error,
  },
  texts: { flex: 1 },
  small: { fontSize: FontManager.extraSmall, lineHeight: 20, marginVertical: 0, color: typography.textPlaceholder },
  time: { marginTop: 'auto' },
  new: { color: primary },
}));
