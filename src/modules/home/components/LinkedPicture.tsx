import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '@/core/locale/useTranslation';
import type { PictureItem } from '../models/PictureItem';
import { Linked } from './Linked';
import { Picture } from './Picture';

type Props = {
  item: PictureItem;
  locale: string;
  width: number;
  height: number;
  radius: number;
  style?: StyleProp<ViewStyle>;
};

/** An item that is nothing but its picture. */
export const LinkedPicture = memo(function LinkedPicture({ item, locale, style, ...frame }: Props) {
  const { t } = useTranslation();
  return (
    <Linked link={item.deeplink} accessibilityLabel={t('home.content.offer')} style={style}>
      <Picture uri={item.imageLocale(locale)} {...frame} />
    </Linked>
  );
});
