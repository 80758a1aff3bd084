import { LatinField, type LatinFieldProps } from './LatinField';

/** The e-mail address of a traveller form. */
export function EmailField(props: Omit<LatinFieldProps, 'keyboardType' | 'autoFill' | 'useUpperCase'>) {
  return <LatinField {...props} useUpperCase={false} keyboardType="email-address" autoFill="email" />;
}
