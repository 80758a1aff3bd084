import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Title } from '@/common/components/Base/Title';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  title: string;
  /** Without them the title is that of a section. */
  nights?: number;
  /** The stay is over: a stamp takes the place of the hotel's picture. */
  isPassed?: boolean;
  /** Stands below the title. */
  children?: ReactNode;
};

/** The line above a stay's card. */
export function StayHeading({ title, nights, isPassed, children }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {nights === undefined ? (
          <Title type="normal" text={title} />
        ) : (
          <TextStyled weight="bold" size="extraSmall">
            {`${title} `}
            <TextStyled size="bage" color="textPlaceholder">
              {t('hotel.common.count.nights.brackets', { night: nights, count: nights })}
            </TextStyled>
          </TextStyled>
        )}
        {children}
      </View>
      {isPassed ? (
        <SVGBase xml={ImageManager.v2.commons.Stamp_Passed_Hotel} width={60} height={60} />
      ) : (
        <SVGBase xml={ImageManager.v2.icon64.Hotel_64px} width={58.36} height={45.05} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  texts: { flex: 1 },
});
