/*
 * Shows an item as a single picture that opens the item's link. The memo helps only while the
 * props keep their identity, so a style object built anew at each render defeats it.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { PictureItem } from '../models/PictureItem';
import { Linked } from './Linked';
import { Picture } from './Picture';

type Props = {
  item: PictureItem;
  /** The name for screen readers. */
  name: string;
  locale: string;
  /**
   * Width, height and radius reach Picture through the rest object `frame`, as would a further
   * prop that is not taken out by name.
   */
  width: number;
  height: number;
  radius: number;
  style?: StyleProp<ViewStyle>;
};

/** An item that is nothing but its picture. */
export const LinkedPicture = memo(function LinkedPicture({ item, name, locale, style, ...frame }: Props) {
  return (
    <Linked link={item.deeplink} accessibilityLabel={name} style={style}>
      <Picture uri={item.imageLocale(locale)} {...frame} />
    </Linked>
  );
});
