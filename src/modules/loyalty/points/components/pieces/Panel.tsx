/*
 * Provides the building blocks for boxes of facts: a padded box with an optional title, a row with
 * a label and its value, and a list of notes. They share one themed style sheet but do not depend
 * on each other, so a row can stand in another container.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Row } from '@/common/components/Base/layout/Row';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';

/**
 * An empty title counts as none, so no blank heading takes up a gap.
 */
type Props = { title?: string; style?: StyleProp<ViewStyle>; children: ReactNode };

/** A light grey box. */
export function Panel({ title, style, children }: Props) {
  return (
    <View style={[useStyles().panel, style]}>
      {!!title && <Title type="normal" text={title} />}
      {children}
    </View>
  );
}

/**
 * A row without a value still shows its label, with the right side blank.
 */
export function PanelRow({ label, value, color }: { label: string; value?: string; color?: string }) {
  const styles = useStyles();
  return (
    <Row style={styles.row}>
      <TextStyled color="textBody" style={styles.label}>
        {label}
      </TextStyled>
      <TextStyled right weight="semibold" color={color} style={styles.value}>
        {value}
      </TextStyled>
    </Row>
  );
}

/** "Note:" over one text, or over a list of several. */
export function Notes({ texts }: { texts: readonly string[] }) {
  // The text itself serves as the React key, so the texts of one list must differ from each other.
  // Bullets appear from two texts on, and an empty list leaves the heading alone.
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View>
      <Text weight="semibold">{t('kudora.conditions.note.text.with.colon')}</Text>
      {texts.map((text) => (
        <Row key={text}>
          {texts.length > 1 && <Text style={[styles.note, styles.bullet]}>•</Text>}
          <Text style={[styles.note, styles.value]}>{text}</Text>
        </Row>
      ))}
    </View>
  );
}

/**
 * The cap on the label keeps room for the value, which takes what is left. In a row 300 wide the
 * label gets at most 195, and after the gap of 12 the value still has 93.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  panel: { gap: 8, padding: 16, borderRadius: 12, backgroundColor: background.whiteOverlay },
  row: { gap: 12 },
  label: { maxWidth: '65%' },
  value: { flex: 1 },
  note: { color: typography.textBody },
  bullet: { marginHorizontal: 8 },
}));
