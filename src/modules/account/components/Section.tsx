/*
 * Draws a title and a quiet line below it, then whatever the caller puts inside, with equal gaps
 * between. Without children only the heading is left.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { useTranslation } from '@/core/locale/useTranslation';

/**
 * `header` and `note` are translation keys, not finished texts, as both go through `t`.
 */
type Props = { header: string; note: string; children?: ReactNode };

/** A heading with its explanation, both labels, above cards. */
export function Section({ header, note, children }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.section}>
      <View>
        <Title type="normal" text={t(header)} />
        <TextStyled size="textSmall" color="textBody">
          {t(note)}
        </TextStyled>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 12, marginBottom: 12 } });
