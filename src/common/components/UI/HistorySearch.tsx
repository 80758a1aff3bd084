/*
 * Shows one remembered search as a line of text with a cross beside it. The two are siblings, not
 * nested, so a press on the cross does not also count as a press on the text. Each part reacts
 * only when its callback is given.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Row } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  name?: string;
  /**
   * Follows the name after a comma; when missing or empty, the name stands alone.
   */
  subName?: string;
  /** Makes the text a touch area beside the cross. */
  onPress?: () => void;
  /**
   * When absent, the cross is still drawn but disabled.
   */
  onRemove?: () => void;
};

/** A remembered search. */
export function HistorySearch({ name = '', subName, onPress, onRemove }: Props) {
  const styles = useStyles();
  const { icon } = useTheme().color;
  const { t } = useTranslation();
  const { Refresh_16px, Close_16px } = ImageManager.v2.icon16;
  // Without `onPress` the text sits in a plain view, so it is not offered as a button that does
  // nothing.
  const Place = onPress ? Touchable : View;
  return (
    <Row ifJusBetween style={styles.middle}>
      <Place {...(onPress && { onPress, hitSlop: 8 })} style={[styles.middle, styles.place]}>
        <SVGBase xml={Refresh_16px} width={16} height={16} color={icon.fillEmpty} style={styles.icon} />
        <Text numberOfLines={1} style={styles.text}>
          {subName ? `${name}, ${subName}` : name}
        </Text>
      </Place>
      <Touchable
        accessibilityLabel={`${t('search.history.remove')} ${name}`}
        disabled={!onRemove}
        onPress={onRemove}
        hitSlop={10}
        style={styles.remove}
      >
        <SVGBase xml={Close_16px} width={16} height={16} color={icon.fillPrimary} />
      </Touchable>
    </Row>
  );
}

/**
 * The text takes the remaining width and is cut to one line, which keeps the cross in place beside
 * long names.
 */
const useStyles = themedStyles(({ typography }) => ({
  middle: { alignItems: 'center' },
  place: { flexDirection: 'row', flex: 1, marginVertical: 16 },
  icon: { marginHorizontal: 8 },
  text: { flex: 1, color: typography.textBody },
  remove: { width: 25, height: 25, alignItems: 'center', justifyContent: 'center' },
}));
