import { useWindowDimensions } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { MAIN_PADDINGHORIZONTAL_LR } from '@/core/constants';

/** The picture at the head of an add-on screen, as wide as its content. */
export function AddonBanner({ xml }: { xml: string }) {
  const width = useWindowDimensions().width - MAIN_PADDINGHORIZONTAL_LR;
  return <SVGBase xml={xml} width={width} height={(width * 120) / 328} />;
}
