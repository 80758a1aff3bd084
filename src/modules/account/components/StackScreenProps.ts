import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';

/** What a screen without parameters gets from its stack. */
export type StackScreenProps = NativeStackScreenProps<ParamListBase>;
