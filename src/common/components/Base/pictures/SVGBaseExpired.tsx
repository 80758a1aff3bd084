import { useTheme } from '../theme/ThemeProvider';
import { SVGBase, type SVGBaseProps } from './SVGBase';

/** An icon that is greyed out once what it tells of is over. */
export function SVGBaseExpired({ isExpired, color, ...rest }: SVGBaseProps & { isExpired?: boolean }) {
  const { icon } = useTheme().color;
  return <SVGBase {...rest} color={isExpired ? icon.disable : color} />;
}
