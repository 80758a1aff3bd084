import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Switch } from '@/common/components/Base/inputs/Switch';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/** What a member saves: texts that are ready to read. */
export type MemberPrice = {
  /** "inactive" offers it with a switch; anything else says that it is granted. */
  type?: string;
  title?: string;
  subTitle?: string;
  value?: string;
  subValue?: string;
  valueSwitch?: boolean;
  /** Gets the position that the switch was asked for. */
  onPress?: (value: boolean) => void;
  /** White on red or blue. */
  useBgContent?: boolean;
};

/** The row of a price bar that tells of the member price. */
export function SpecialUnlockBanner(props: MemberPrice & { style?: StyleProp<ViewStyle> }) {
  const { type, title, subTitle, value, subValue, valueSwitch, onPress, useBgContent: coloured, style } = props;
  const styles = useStyles();
  const { icon } = useTheme().color;
  const offered = type === 'inactive';
  const white = coloured && styles.white;
  const content = (
    <>
      {offered ? (
        <Switch
          mode={coloured ? 'light' : 'dark'}
          value={valueSwitch}
          onValueChange={(on) => onPress?.(on)}
          accessibilityLabel={title}
          containerStyle={styles.switch}
        />
      ) : (
        <SVGBase
          xml={ImageManager.v2.icon20.inside_check_fill_20px}
          width={20}
          height={20}
          color={coloured ? icon.strokeWhite : undefined} // its own blue would not show on blue
          style={styles.check}
        />
      )}
      <View style={styles.titles}>
        <Text weight="semibold" style={[styles.title, white]}>
          {title}
        </Text>
        <Text style={[styles.subTitle, white]}>{subTitle}</Text>
      </View>
      <View style={styles.values}>
        <Text weight="semibold" style={[styles.value, white]}>
          {value}
        </Text>
        {!!subValue && (
          <Text weight={coloured ? 'semibold' : 'regular'} style={[styles.subValue, white]}>
            {subValue}
          </Text>
        )}
      </View>
    </>
  );
  const look = [styles.row, coloured && styles.coloured, coloured && offered && styles.offered, style];
  if (!offered) return <View style={look}>{content}</View>;
  return (
    <Touchable accessible={false} accessibilityRole="none" onPress={() => onPress?.(!valueSwitch)} style={look}>
      {content}
    </Touchable>
  );
}

const useStyles = themedStyles(({ background, typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center', borderRadius: 12, backgroundColor: background.white },
  coloured: { paddingHorizontal: 16, paddingVertical: 10, backgroundColor: typography.textButton },
  offered: { backgroundColor: typography.textError },
  switch: { marginLeft: -7 }, // the room around its drawing
  check: { marginRight: 10 },
  titles: { flexShrink: 1, marginLeft: 2 },
  title: { fontSize: FontManager.textSmall, color: typography.textPrimary },
  subTitle: { marginTop: -2, fontSize: FontManager.extraSmall, color: typography.textButton },
  // The amount keeps its width; long titles wrap.
  values: { flexGrow: 1, alignItems: 'flex-end', marginLeft: 8 },
  value: { fontSize: FontManager.body, color: typography.textError },
  subValue: { marginTop: -2, fontSize: FontManager.extraSmall, color: typography.textError },
  white: { color: typography.textWhite },
}));
