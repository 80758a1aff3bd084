/*
 * Shows one section in a bottom modal: a heading with a close button, lists of rows that scroll,
 * and an optional remark that stays put below them. The section carries the content and may choose
 * the icon and colour of its rows. Titles and subtitles are translation keys, while rows and the
 * remark are finished text and are shown as they come.
 */
import { ScrollView, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import type { ConditionSection } from './conditionSections';

/**
 * section is needed even while visible is false, since it is taken apart on each render.
 */
type Props = { section: ConditionSection; visible: boolean; onClose: () => void };

/** The rows of one section of the conditions. */
export function ConditionSheet({ section, visible, onClose }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { typography } = useTheme().color;
  const { Close_16px, Infomation_Fill_16px } = ImageManager.v2.icon16;
  // The defaults step in for undefined only. rowColor is a key into the theme's typography
  // colours, not a colour value.
  const { title, lists, remark, rowIcon = Infomation_Fill_16px, rowColor = 'textButton' } = section;
  // The lists may grow to the screen's height less 200, so 600 on a screen of 800, and scroll
  // beyond that. Subtitles serve as keys and must differ within a section; rows are keyed by
  // position, so equal texts may repeat.
  return (
    <ModalBottom visible={visible} onClose={onClose}>
      <View style={styles.header}>
        <Text role="heading" aria-level={2} weight="bold" style={styles.title}>
          {t(title)}
        </Text>
        <Touchable accessibilityLabel={t('common.close')} hitSlop={12} onPress={onClose}>
          <SVGBase xml={Close_16px} width={19} height={19} />
        </Touchable>
      </View>
      <ScrollView style={{ maxHeight: CM.screenHeight() - 200 }} contentContainerStyle={styles.lists}>
        {lists.map(({ subtitle, rows }) => (
          <View key={subtitle} style={styles.list}>
            <Title type="normal" text={t(subtitle)} />
            {rows.map((row, n) => (
              <View key={String(n)} style={styles.row}>
                <SVGBase xml={rowIcon} width={14} height={14} color={typography[rowColor]} style={styles.icon} />
                <Text style={styles.text}>{row}</Text>
              </View>
            ))}
          </View>
        ))}
      </ScrollView>
      {!!remark && (
        <View style={styles.remark}>
          <Text style={styles.remarkText}>{remark}</Text>
        </View>
      )}
    </ModalBottom>
  );
}

/**
 * The title and row texts take the free width, so long text wraps beside the button or icon. The
 * remark's background is a fixed translucent colour and doesn't follow the theme, though its text
 * does.
 */
const useStyles = themedStyles(({ typography }) => ({
  header: { flexDirection: 'row', alignItems: 'center', padding: MAIN_PADDINGHORIZONTAL },
  title: { flex: 1, color: typography.textButton },
  lists: { gap: 16, paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingBottom: 24 },
  list: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  icon: { marginTop: 4 },
  text: { flex: 1, fontSize: FontManager.bage },
  remark: {
    marginHorizontal: MAIN_PADDINGHORIZONTAL,
    marginBottom: 24,
    padding: 12,
    borderRadius: 12,
    backgroundColor: 'rgba(47, 151, 255, 0.2)',
  },
  remarkText: { fontSize: FontManager.bage, color: typography.textButton },
}));
