import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  /** Says what did not load; "this page" when absent. */
  title?: string;
  /** Asks the service again. */
  onRetry?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Stands in for a list or a page whose call did not get through, which does not mean that there is nothing to show. */
export function LoadFailed({ title, onRetry, style }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={[styles.block, style]}>
      <SVGBase xml={ImageManager.v2.icon32.Notice_32px} width={48} height={48} />
      <TextStyled centered weight="bold" size="small" color="textPrimary" style={styles.title}>
        {title ?? t('load.failed.title')}
      </TextStyled>
      <TextStyled centered size="textSmall" color="textBody" style={styles.message}>
        {t('load.failed.message')}
      </TextStyled>
      {onRetry && (
        <Button
          type="outline"
          size="medium"
          text={t('load.failed.again')}
          onPress={onRetry}
          containerStyle={styles.again}
        />
      )}
    </View>
  );
}

const useStyles = themedStyles(() => ({
  block: { alignItems: 'center', justifyContent: 'center', gap: 4, paddingVertical: 48, paddingHorizontal: 24 },
  title: { marginTop: 8 },
  message: { maxWidth: 300 },
  again: { marginTop: 16 },
}));
