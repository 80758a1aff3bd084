/*
 * Gives the settings sheets a common frame and a common row. SettingSheet puts a heading and a
 * note in a band over the children it is given, and SettingLine sets a text beside its control.
 * Neither holds state: visibility, texts and controls come from the caller.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import type { IconName } from '../../models/settingTables';

type Props = {
  /**
   * The caller owns this value; `onClose` must lead it to pass false.
   */
  visible: boolean;
  onClose: () => void;
  /**
   * Drawn at 24 by 24 in the band, while a SettingLine gives its icon no size.
   */
  icon?: IconName;
  title: string;
  note: string;
  children: ReactNode;
};

/** A sheet of the settings: a header band above its lines. */
export function SettingSheet({ visible, onClose, icon, title, note, children }: Props) {
  const styles = useStyles();
  return (
    <ModalBottom visible={visible} onClose={onClose}>
      <View style={styles.band}>
        <View style={styles.heading}>
          {icon && <SVGBase xml={ImageManager.v2.icon32[icon]} width={24} height={24} />}
          <Text role="heading" aria-level={2} weight="bold" style={styles.title}>
            {title}
          </Text>
        </View>
        <Text style={styles.note}>{note}</Text>
      </View>
      <View style={styles.lines}>{children}</View>
    </ModalBottom>
  );
}

/**
 * An empty `note` counts as none: `!!note` turns '' into false, so no bare string lands in the
 * View, where React Native accepts text only inside Text. A line without children just informs,
 * like the address in the mail sheet.
 */
type LineProps = { icon?: IconName; title: string; note?: string; children?: ReactNode };

/** A line of such a sheet; its children are what sets it. */
export function SettingLine({ icon, title, note, children }: LineProps) {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      {icon && <SVGBase xml={ImageManager.v2.icon32[icon]} />}
      <View style={styles.texts}>
        <Text>{title}</Text>
        {!!note && <Text style={styles.note}>{note}</Text>}
      </View>
      {children}
    </View>
  );
}

/**
 * `flex: 1` gives the texts the room that icon and control leave, so a long one wraps beside the
 * switch. `minHeight` lets the line grow with it.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  band: { gap: 4, padding: MAIN_PADDINGHORIZONTAL, backgroundColor: background.whiteOverlay },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, fontSize: FontManager.small },
  note: { fontSize: FontManager.extraSmall, color: typography.textBody },
  lines: { paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingTop: 4, paddingBottom: 16 },
  line: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
}));
