/*
 * Lays out one alert as a card: icons, header, title and an optional word to type scroll together,
 * with the buttons below them. It holds no state of its own. Typed text goes out through onType
 * and comes back in alert.valueKeyConfirm, which AlertButtons compares with the word asked for; a
 * press hands the whole action to onPress, and the caller decides whether to run it.
 */
import { Platform, ScrollView, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import type { AlertAction, AlertStore } from '../stores/AlertStore';
import { AlertButtons } from './AlertButtons';
import { AlertTitle } from './AlertTitle';

/**
 * Just the data of the store, without its methods, so a plain copy of the store's fields will do.
 */
export type Alert = Pick<
  AlertStore,
  | 'alertIcon'
  | 'icon'
  | 'iconColor'
  | 'iconCommon'
  | 'iconCommonColor'
  | 'header'
  | 'title'
  | 'actions'
  | 'buttonRow'
  | 'textKeyConfirm'
  | 'valueKeyConfirm'
  | 'perfixlabelConfirm'
  | 'postfixlabelConfirm'
>;

type Props = {
  alert: Alert;
  /** Names the texts, for the window that holds the dialog. */
  textId: string;
  /**
   * Gets the full text of the field at each change. The caller must store it, or the field, which
   * shows valueKeyConfirm, does not follow the typing.
   */
  onType: (text: string) => void;
  onPress: (action: AlertAction) => void;
};

/**
 * The buttons stand outside the ScrollView, so a long text scrolls while they stay in view. The
 * flag alertIcon governs both icons: without it neither is drawn, even if icon or iconCommon is
 * set.
 */
export function AlertDialog({ alert, textId, onType, onPress }: Props) {
  const { icon, iconCommon, header, title, actions = [] } = alert;
  const { icon32 } = ImageManager.v2;
  const styles = useStyles();
  return (
    <View style={styles.dialog}>
      <ScrollView style={styles.scroller} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        {alert.alertIcon && (
          <View style={styles.icons}>
            {!!icon && <SVGBase xml={icon32[icon]} color={alert.iconColor} width={64} height={64} />}
            {!!iconCommon && <SVGBase xml={icon32[iconCommon]} color={alert.iconCommonColor} width={45} height={45} />}
          </View>
        )}
        <View
          id={textId}
          accessible
          // In a browser the window around the dialog has the role.
          accessibilityRole={Platform.OS === 'web' ? undefined : 'alert'}
          aria-live="polite"
          style={styles.texts}
        >
          {!!header && (
            <Text weight="bold" style={styles.header}>
              {header}
            </Text>
          )}
          {!!title && <AlertTitle title={title} />}
        </View>
        {!!alert.textKeyConfirm && <Confirmation {...alert} onType={onType} />}
      </ScrollView>
      {actions.length > 0 && <AlertButtons alert={alert} actions={actions} onPress={onPress} />}
    </View>
  );
}

/**
 * The quotation marks come with the labels around the word: 'Type', 'DELETE' and 'to confirm'
 * give: Type "DELETE" to confirm. If both labels are left out, the word stands bare.
 */
function Confirmation({ textKeyConfirm, valueKeyConfirm, ...alert }: Alert & Pick<Props, 'onType'>) {
  const styles = useStyles();
  return (
    <>
      <Text style={styles.confirmation}>
        {!!alert.perfixlabelConfirm && `${alert.perfixlabelConfirm} "`}
        <Text style={styles.word}>{textKeyConfirm}</Text>
        {!!alert.postfixlabelConfirm && `" ${alert.postfixlabelConfirm}`}
      </Text>
      <TextInput
        editable
        changeRealtime
        value={valueKeyConfirm}
        placeholder={textKeyConfirm}
        onChangeText={alert.onType}
      />
    </>
  );
}

/**
 * Card and scroller may both shrink, which is what makes a long text scroll on a low screen;
 * flexGrow 0 keeps a short one from stretching the card.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  dialog: {
    width: '100%',
    maxWidth: 480, // longer lines, which a wide window has room for, are hard to read
    flexShrink: 1,
    padding: 24,
    borderRadius: 16,
    backgroundColor: background.white,
  },
  scroller: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 16 },
  icons: { alignItems: 'center', gap: 8 },
  texts: { gap: 8 },
  header: { fontSize: FontManager.small, color: typography.textPrimary, textAlign: 'center' },
  confirmation: { color: typography.textBody, textAlign: 'center' },
  word: { color: typography.textError },
}));
