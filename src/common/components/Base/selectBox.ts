import { Platform, type ViewStyle } from 'react-native';
import type { Colors } from './ColorManager';
import { type InputTextMode, InputTextModeEnum } from './InputTextModeEnum';

/** The shadow of fields that open something. */
export const selectShadow: ViewStyle =
  Platform.OS === 'android' ? { elevation: 2 } : { boxShadow: '0px 0.5px 1.41px rgba(0, 0, 0, 0.2)' };

/** The border that tells how a form judges such a field, or that a finger is on it. */
export function selectBorder(dividers: Colors['dividers'], mode?: InputTextMode, pressed = false) {
  const borderColor =
    mode === InputTextModeEnum.ERROR
      ? dividers.errorState
      : mode === InputTextModeEnum.PASS
        ? dividers.complete
        : pressed && dividers.activeInputBoarder;
  return borderColor && { borderWidth: 1, borderColor };
}
