/*
 * Shows what the tiers give as two rows in one panel, one for points and one for the discount.
 * Each row is drawn by the same private component, which takes its words, its picture and its
 * press handler from outside. The component that is exported only pairs those up, so where a press
 * leads is left to the parent.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Row } from '@/common/components/Base/layout/Row';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';
import { BonusTagUnit } from '../pieces/BonusTagUnit';
import { Panel } from '../pieces/Panel';

type Props = { onKudoraPoint: () => void; onDiscountPoint: () => void };

/**
 * The two rows differ in their picture: the first holds a text tag, the second an icon that needs
 * the theme's primary colour handed to it.
 */
export function BenefitTierReward({ onKudoraPoint, onDiscountPoint }: Props) {
  const { t } = useTranslation();
  const { fillPrimary } = useTheme().color.icon;
  return (
    <>
      <Title type="normal" text={t('kudora.benefit.tier.rewards.title')} />
      <Panel style={styles.panel}>
        <Benefit
          title={t('kudora.benefit.point.title')}
          text={t('kudora.benefit.point.info.text')}
          onPress={onKudoraPoint}
        >
          <BonusTagUnit text="Points" />
        </Benefit>
        <Benefit
          title={t('kudora.benefit.tier.discount.title')}
          text={t('kudora.benefit.tier.discount.info.text')}
          onPress={onDiscountPoint}
        >
          <SVGBase xml={ImageManager.v2.icon24.Bonus_Transfer_24px} width={56} height={56} color={fillPrimary} />
        </Benefit>
      </Panel>
    </>
  );
}

/**
 * The picture comes in as children, so a row can hold a tag or an icon without knowing which.
 */
function Benefit({
  title,
  text,
  onPress,
  children,
}: {
  title: string;
  text: string;
  onPress: () => void;
  children: ReactNode;
}) {
  // Both rows show these same words on their link, so the spoken label adds the row's title after
  // a colon. Without it a screen reader would read two links that sound alike.
  const more = useTranslation().t('kudora.seemore.text.link');
  return (
    <Row style={styles.row}>
      <View style={styles.sign}>{children}</View>
      <View style={styles.texts}>
        <Title text={title} />
        <TextStyled color="textBody">{text}</TextStyled>
        <Button
          type="clear"
          size="medium"
          text={more}
          accessibilityLabel={`${more}: ${title}`}
          iconRight={ImageManager.v2.icon16.Right_S_16px}
          iconsize={16}
          onPress={onPress}
        />
      </View>
    </Row>
  );
}

/**
 * The picture column takes a quarter of the row but at least 78: a row 400 wide gives it 100,
 * while one 280 wide would give 70 and gets 78. The text column takes what is left.
 */
const styles = StyleSheet.create({
  panel: { gap: 16, marginTop: 12 },
  row: { gap: 12 },
  sign: { width: '25%', minWidth: 78, alignItems: 'center', paddingTop: 2 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 2 },
});
