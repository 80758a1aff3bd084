/*
 * Lets the traveller pick a language in a bottom sheet and confirm it with a button. A tap on a
 * row changes only the pick held in the sheet; the parent hears of it when the button is pressed.
 * Closing the sheet drops the pick. Language codes are compared in lower case throughout.
 */
import { ScrollView, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Radio } from '@/common/components/Base/inputs/Radio';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useGivenState } from '@/common/functions/hook/useGivenState';
import { MAIN_PADDINGHORIZONTAL, NAVBAR_HEIGHT } from '@/core/constants';
import type { Language } from '@/core/locale/LanguageManager';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  /**
   * Languages not marked visible are left out of the list, while disabled ones are listed but
   * cannot be picked.
   */
  data: readonly Language[];
  /** The code of the language in use. */
  valueSelected: string;
  /**
   * The parent owns this: the sheet never hides itself, it only asks to be closed.
   */
  visible: boolean;
  /**
   * Called when the sheet is dismissed, not when a language is confirmed. A parent that wants the
   * sheet gone after a choice has to hide it in onPress.
   */
  onClose: () => void;
  /** Gets the chosen code, which may be the one in use. */
  onPress: (code: string) => void;
};

export function LanguageSelectionSheet({ data, valueSelected, visible, onClose, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // The pick is kept apart from the language in use. It has to be in lower case, since each row
  // lowers only its own id: an id of 'TH' matches 'th', but a given 'TH' would mark no row.
  const [selected, setSelected] = useGivenState(valueSelected);
  // The component can stay mounted while hidden, so the pick is put back first. With 'en' in use,
  // tapping 'th' and closing shows 'en' again at the next opening.
  const close = () => {
    setSelected(valueSelected);
    onClose();
  };

  return (
    <ModalBottom coverScreen visible={visible} onClose={close} containerStyle={styles.sheet}>
      <ScrollView contentContainerStyle={styles.content}>
        <SVGBase xml={ImageManager.v2.icon32.earth_illus} width={98} height={98} style={styles.globe} />
        <Title text={t('Language Selection')} style={styles.title} textStyle={styles.titleText} />
        <View accessibilityRole="radiogroup">
          {data
            .filter((language) => language.visible)
            .map((language) => (
              <LanguageRow
                key={language.id}
                language={language}
                isSelected={selected === language.id.toLowerCase()}
                onPress={setSelected}
              />
            ))}
        </View>
      </ScrollView>
      <Button type="solid" size="large" text="Next" onPress={() => onPress(selected)} containerStyle={styles.next} />
    </ModalBottom>
  );
}

type RowProps = { language: Language; isSelected: boolean; onPress: (code: string) => void };

/**
 * One language as a flag, a name and a radio. It holds no state: the sheet tells it whether it is
 * picked.
 */
function LanguageRow({ language: { id, image, name, disable }, isSelected, onPress }: RowProps) {
  const styles = useStyles();
  // Shared by the row and its radio, so a tap on either gives the same lower-case code. Both are
  // disabled together.
  const select = () => onPress(id.toLowerCase());
  // The row is hidden from assistive technology as an element of its own, which leaves the
  // labelled radio as the one control to find; tests look it up by that role and name.
  return (
    <Touchable accessible={false} accessibilityRole="none" disabled={disable} onPress={select} style={styles.row}>
      <View style={styles.flagFrame}>
        <CachedImage source={{ uri: image }} resizeMode="cover" style={styles.flag} />
      </View>
      <Text weight="semibold" numberOfLines={1} style={[styles.name, disable && styles.nameDisabled]}>
        {name}
      </Text>
      <Radio value={isSelected} disabled={disable} onPress={select} accessibilityLabel={name} />
    </Touchable>
  );
}

/**
 * The height limit keeps a strip as high as the navigation bar free above the sheet. A longer list
 * scrolls inside it, while the button, which lies outside the scroll view, stays visible.
 */
const useStyles = themedStyles(({ button, typography }) => ({
  sheet: {
    width: '100%',
    maxHeight: CM.screenHeight() - NAVBAR_HEIGHT,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: button.white,
  },
  content: { paddingTop: 24, paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  globe: { alignSelf: 'center' },
  title: { justifyContent: 'center', marginVertical: 16 },
  titleText: { fontSize: FontManager.small },
  row: { height: 40, marginBottom: 8, flexDirection: 'row', alignItems: 'center', gap: 12 },
  flagFrame: { borderRadius: 2, boxShadow: '0px 0px 3px rgba(0, 0, 0, 0.25)' },
  flag: { width: 28, height: 18, borderRadius: 2 },
  name: { flex: 1, fontSize: FontManager.textSmall },
  nameDisabled: { color: typography.textDisable },
  next: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingTop: 8, paddingBottom: 24 },
}));
