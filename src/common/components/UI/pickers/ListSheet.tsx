/*
 * Shows a short list of lines in a bottom sheet, each with its own text and press handler. The
 * lines come ready from the caller, which also owns `visible`: a press runs the line's `onPress`,
 * so that handler must see to the closing where it is wanted.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { chosenState } from '@/common/components/Base/chosenState';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager, type FontWeight } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

export type ListSheetLine = {
  key: string | number;
  text: string;
  /** Drawn before the text. */
  icon?: ReactNode;
  /**
   * When absent, no chosen state is set on the line, while false does set one, as not chosen.
   * Nothing here limits the selected lines to one.
   */
  selected?: boolean;
  onPress: () => void;
};

type Props = {
  /** What is chosen: screen readers call the sheet so. */
  label: string;
  visible: boolean;
  onClose: () => void;
  lines: readonly ListSheetLine[];
  weight?: FontWeight;
};

/** A few choices in a sheet. It does not close by itself when one is made. */
export function ListSheet({ label, visible, onClose, lines, weight }: Props) {
  const styles = useStyles();
  return (
    <ModalBottom visible={visible} onClose={onClose} modalProps={{ label }}>
      <ScrollView bounces={false} contentContainerStyle={styles.lines}>
        {lines.map(({ key, text, icon, selected, onPress }) => (
          <Touchable
            key={key}
            {...(selected !== undefined && chosenState(selected))}
            onPress={onPress}
            style={[styles.line, selected && styles.selected]}
          >
            {icon}
            <Text weight={weight} style={[styles.text, selected && styles.selectedText]}>
              {text}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
    </ModalBottom>
  );
}

/**
 * `flexShrink` lets a long text wrap beside its icon instead of running out of the line, and
 * `minHeight` lets the line grow with it.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  lines: { paddingVertical: 10, paddingHorizontal: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 40, paddingHorizontal: 8, borderRadius: 8 },
  selected: { backgroundColor: background.toggleSelected },
  text: { flexShrink: 1, fontSize: FontManager.small },
  selectedText: { color: typography.textWhite },
}));
