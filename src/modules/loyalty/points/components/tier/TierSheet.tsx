/*
 * Gives the tier sheets one common frame: a bottom modal with a title, a subtitle and a scrolling
 * body.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';

export type TierSheetProps = { visible: boolean; onClose: () => void };

/**
 * Whatever is not text or content goes straight to the modal, so the caller keeps control of
 * opening and closing. The tab index lets a keyboard user focus the body and scroll it.
 */
export function TierSheet({
  title,
  subtitle,
  children,
  ...sheet
}: TierSheetProps & { title: string; subtitle: string; children: ReactNode }) {
  return (
    <ModalBottom {...sheet}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.body}>
        <View>
          <Title type="normal" text={title} />
          <TextStyled size="extraSmall" color="textBody">
            {subtitle}
          </TextStyled>
        </View>
        {children}
      </ScrollView>
    </ModalBottom>
  );
}

const styles = StyleSheet.create({ body: { gap: 16, padding: 16 } });
