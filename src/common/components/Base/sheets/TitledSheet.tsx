/*
 * Lays out a sheet of fixed height inside `ModalBottom`: a header with title and cross, a
 * scrolling body and an optional foot. It keeps no state: the caller passes `visible`, and the
 * cross and `ModalBottom` are both given the same `onClose`.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { NAVBAR_HEIGHT } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { FixBottomView } from '../layout/FixBottomView';
import { SVGBase } from '../pictures/SVGBase';
import { TextStyled } from '../TextStyled';
import { Touchable } from '../Touchable';
import { CM } from '../theme/CM';
import { ModalBottom } from './ModalBottom';

type Props = {
  visible: boolean;
  onClose: () => void;
  title: string;
  /** What stays at its foot. */
  footer?: ReactNode;
  children?: ReactNode;
};

/** The sheet itself stays clear of the phone's lower bar. */
const KEPT_CLEAR = ['top', 'bottom'] as const;

/** A sheet nearly as high as the screen: a title with a cross, and a body that scrolls. */
export function TitledSheet({ visible, onClose, title, footer, children }: Props) {
  const { t } = useTranslation();
  // The body takes what header and footer leave of this height, so short content still has the
  // footer at the foot and long content scrolls between them.
  return (
    <ModalBottom visible={visible} onClose={onClose} containerStyle={{ height: CM.screenHeight() - NAVBAR_HEIGHT }}>
      <View style={styles.header}>
        <TextStyled role="heading" aria-level={2} centered weight="bold" size="small">
          {title}
        </TextStyled>
        <Touchable accessibilityLabel={t('common.close')} onPress={onClose} style={styles.close}>
          <SVGBase xml={ImageManager.v2.icon24.Close_24px} />
        </Touchable>
      </View>
      <ScrollView tabIndex={0} showsVerticalScrollIndicator={false} style={styles.body}>
        {children}
      </ScrollView>
      {!!footer && <FixBottomView noneFocus={KEPT_CLEAR}>{footer}</FixBottomView>}
    </ModalBottom>
  );
}

/**
 * The cross lies over the header without taking room in it; the 60 at both sides keeps a long
 * title from running under it and the title centred.
 */
const styles = StyleSheet.create({
  header: { paddingVertical: 18, paddingHorizontal: 60 },
  close: { position: 'absolute', top: 0, left: 0, padding: 18 },
  body: { flex: 1 },
});
