/*
 * Draws one suggestion as a pressable row with a divider below it. The suggestion's type decides
 * both the icon and what the smaller second line says, and that line is left out when there is no
 * place to tell.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Divider } from '@/common/components/Base/Divider';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import type { ModelAutoComplete } from '../../models/ModelAutoComplete';
import { placeLine } from '../../models/placeLine';

/**
 * A type without a key here gives `undefined` as the icon, so a new type needs an entry.
 */
const icons = new Map([
  ['activity', ImageManager.v2.icon32.Balloon_S_32px],
  ['location', ImageManager.v2.icon16.Location_Fill_16px],
  ['', ImageManager.v2.icon16.Search_16px],
]);

export function SuggestionRow({ suggestion, onPress }: { suggestion: ModelAutoComplete; onPress: () => void }) {
  const { type, title, country } = suggestion;
  // An activity shows what `placeLine` makes of it, a location its country, and other types give
  // `false`. The `!!` below turns an empty text into `false` too, since React Native takes no bare
  // text inside a `View`.
  const place = type === 'activity' ? placeLine(suggestion) : type === 'location' && country;
  return (
    <>
      <Touchable onPress={onPress} style={styles.row}>
        <SVGBase xml={icons.get(type)} width={20} height={20} />
        <View style={styles.words}>
          <TextStyled weight="semibold" size="textSmall">
            {title}
          </TextStyled>
          {!!place && (
            <TextStyled size="extraSmall" color="textBody">
              {place}
            </TextStyled>
          )}
        </View>
      </Touchable>
      <Divider />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  words: { flex: 1 },
});
