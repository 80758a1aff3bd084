/*
 * Shows a number of referrals under an illustration, with two translated lines that explain it.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useTranslation } from '@/core/locale/useTranslation';

/** How many friends came by the member's code. */
export function ReferraledCount({ count = 0 }: { count?: number }) {
  // A missing count has become 0 by now, and 0 is drawn like any other number. React Native shows
  // it correctly because it sits inside a text element.
  const { t } = useTranslation();
  return (
    <View style={styles.column}>
      <SVGBase xml={ImageManager.v2.icon32.Two_People_Illus_32px} width={48} height={48} />
      <TextStyled testID="referrals" weight="bold" size="extraHeader" color="textComplete">
        {count}
      </TextStyled>
      <TextStyled centered>{t('referral.completed.count')}</TextStyled>
      <TextStyled centered size="bage" color="textBody">
        {t('referral.completed.count.info')}
      </TextStyled>
    </View>
  );
}

/**
 * The column centres its children, and centered does the same for lines of text that wrap.
 */
const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 2 } });
