import { Platform, type ViewStyle } from 'react-native';
import type { Colors } from '../theme/ColorManager';
import { type InputTextMode, InputTextModeEnum } from './InputTextModeEnum';

/** The box of fields with a shadow. Its border has no colour until `selectBorder` gives it one. */
export const raisedBox: ViewStyle = {
  borderWidth: 1,
  borderColor: 'transparent',
  ...(Platform.OS === 'android' ? { elevation: 2 } : { boxShadow: '0px 0.5px 1.41px rgba(0, 0, 0, 0.2)' }),
};

/** Tells how a form judges a field that opens something, or that a finger is on it. */
export function selectBorder(dividers: Colors['dividers'], mode?: InputTextMode, pressed = false) {
  if (mode === InputTextModeEnum.ERROR) return { borderColor: dividers.errorState };
  if (mode === InputTextModeEnum.PASS) return { borderColor: dividers.complete };
  return pressed && { borderColor: dividers.activeInputBoarder };
}
