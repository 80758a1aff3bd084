/*
 * Folds a part of the form between two views: the fields, or a short summary of them. One local
 * flag drives both, so opening one closes the other. The header toggles the flag, the edit button
 * opens, and the next button closes. Each card has its own flag, so folding one leaves the others
 * as they are, and the parent is not told.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Card } from '@/common/components/Base/Card';
import { Unfold } from '@/common/components/Base/inputs/FormGuide';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { AnimatedDropdown } from '@/common/components/UI/AnimatedDropdown';
import { useTranslation } from '@/core/locale/useTranslation';

/**
 * The values in `summary` are worked out by the caller on every render, so the folded card shows
 * what the fields hold now.
 */
type Props = {
  title: string;
  /** What the card shows while it is folded. */
  summary: readonly { readonly title: string; readonly value: string }[];
  /**
   * The fields are wrapped in `Unfold` with a callback that opens the card, so that what is inside
   * can bring itself into view. The callback sets `true` instead of toggling, which makes it
   * harmless on a card that is already open.
   */
  children: ReactNode;
};

/** A section of the insurance form. Its button only folds it: it neither checks nor saves. */
export function FormCard({ title, summary, children }: Props) {
  const { t } = useTranslation();
  const { black } = useTheme().color.icon;
  // Starts open, so a new form shows its fields first.
  const [open, setOpen] = useState(true);
  return (
    <Card testID="section" selected={!open}>
      <View style={styles.row}>
        <Touchable aria-expanded={open} onPress={() => setOpen(!open)} style={[styles.row, styles.header]}>
          <Title type="normal" text={title} style={styles.fill} />
          {open && <SVGBase xml={ImageManager.v2.icon24.Up_S_24px} color={black} />}
        </Touchable>
        {!open && <Button type="clear" size="small" text={t('flight.common.edit')} onPress={() => setOpen(true)} />}
      </View>
      <AnimatedDropdown open={!open} isFull style={styles.summary}>
        {summary.map((line) => (
          <View key={line.title} style={styles.line}>
            <TextStyled size="extraSmall" color="textBody" style={styles.label}>
              {line.title}
            </TextStyled>
            <TextStyled size="extraSmall" weight="semibold" style={styles.value}>
              {line.value}
            </TextStyled>
          </View>
        ))}
      </AnimatedDropdown>
      <AnimatedDropdown open={open} isFull style={styles.body}>
        <Unfold value={() => setOpen(true)}>{children}</Unfold>
        <Button
          type="solid"
          size="large"
          text={t('flight.add.on.button.next')}
          onPress={() => setOpen(false)}
          containerStyle={styles.next}
        />
      </AnimatedDropdown>
    </Card>
  );
}

/**
 * A label takes at most half of the line, and the value fills the rest, aligned to the right. A
 * long label therefore wraps instead of squeezing the value out. The titles also serve as React
 * keys, so they must differ within one summary.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  header: { flex: 1, minHeight: 32 },
  fill: { flex: 1 },
  summary: { gap: 6, paddingTop: 8 },
  line: { flexDirection: 'row', gap: 12 },
  label: { maxWidth: '50%', marginVertical: 0 },
  value: { flex: 1, marginVertical: 0, textAlign: 'right' },
  body: { gap: 12, paddingTop: 12 },
  next: { marginTop: 8 },
});
