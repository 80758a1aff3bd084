/*
 * Sets a section's title 16 points above its content; a style passed in can override that.
 */
import { StyleSheet } from 'react-native';
import { Title, type TitleProps } from '@/common/components/Base/Title';

export const HotelSectionTitle = ({ type = 'normal', style, ...rest }: TitleProps) => (
  <Title {...rest} type={type} style={[styles.title, style]} />
);

const styles = StyleSheet.create({ title: { marginBottom: 16 } });
