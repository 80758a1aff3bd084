/*
 * Draws a bottom sheet with a fixed header, made of an optional picture, a title and a close
 * button, above a scrolling body. The body reports its scrolling, which becomes a flag in state;
 * the flag goes back to the modal, so that a pull inside scrolled text can be told from a pull
 * that closes. The caller owns `visible`: closing only calls `onClose`, and the sheet stays until
 * the caller changes the prop.
 */
import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase, type SVGBaseProps } from '@/common/components/Base/pictures/SVGBase';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { MAIN_PADDINGBOTTOM, MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';

/**
 * What a sheet with content of its own takes; `data` has the type that the sheet chooses.
 */
export type SheetProps<Data> = { visible: boolean; onClose: () => void; data: Data };

/**
 * The `data` key is dropped, so `never` merely fills the type parameter.
 */
type Props = Omit<SheetProps<never>, 'data'> & {
  title: string;
  /** "room" is the picture of a room, in the main colour. */
  icon?: SVGBaseProps | 'room';
  children?: ReactNode;
};

/** A sheet that tells something in full. A swipe down closes it only from the start of its text. */
export function SectionSheet({ visible, onClose, title, icon, children }: Props) {
  const { t } = useTranslation();
  const color = useTheme().color.icon.fillPrimary;
  // Lets the modal move the body through `scrollTo`; null until the body is mounted, hence the
  // optional call.
  const body = useRef<ComponentRef<typeof ScrollView>>(null);
  // Becomes 1 or 0 as `scrollOffset`, not the true distance, so scrolling from 40 to 90 changes no
  // state. It is cleared on hiding, because this component can outlive one showing and the next
  // must not start as scrolled.
  const [isScrolled, setScrolled] = useState(false);
  // Only the word "room" is given the theme's colour here; a caller's own icon keeps its props,
  // apart from the size of 32 set below.
  const picture = icon === 'room' ? { xml: ImageManager.v2.icon32.Room_32px, color } : icon;
  return (
    <ModalBottom
      visible={visible}
      onClose={onClose}
      onModalHide={() => setScrolled(false)}
      modalProps={{ scrollOffset: Number(isScrolled), scrollTo: (target) => body.current?.scrollTo(target) }}
    >
      <View style={styles.header}>
        {picture && <SVGBase {...picture} width={32} height={32} />}
        <TextStyled
          role="heading"
          aria-level={2}
          color="textTextLink"
          weight="bold"
          size="textSmall"
          style={styles.title}
        >
          {title}
        </TextStyled>
        <Touchable accessibilityLabel={t('common.close')} hitSlop={10} onPress={onClose}>
          <SVGBase xml={ImageManager.v2.icon24.Close_24px} width={24} height={24} color={color} />
        </Touchable>
      </View>
      <ScrollView
        ref={body}
        tabIndex={0}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 0)}
        contentContainerStyle={styles.body}
      >
        {children}
      </ScrollView>
    </ModalBottom>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: MAIN_PADDINGHORIZONTAL, paddingBottom: 12 },
  title: { flex: 1 },
  body: { paddingTop: 4, paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingBottom: MAIN_PADDINGBOTTOM },
});
