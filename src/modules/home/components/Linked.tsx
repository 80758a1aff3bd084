import type { TouchableOpacityProps } from 'react-native';
import { Touchable } from '@/common/components/Base/Touchable';
import { linkPress } from './linkPress';

type Props = Omit<TouchableOpacityProps, 'onPress' | 'disabled'> & { link: string };

/** A touch area that follows a link; without one it takes no touches. */
export const Linked = ({ link, ...rest }: Props) => <Touchable {...rest} disabled={!link} onPress={linkPress(link)} />;
