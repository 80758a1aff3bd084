import { afterSheet } from '../../stores/dialogs';

type Actions = { close(): void; makeDefault(): void; edit(): void; remove(): void };

/** The handlers of `ModalMakeDefault`: each closes the sheet first. */
export const sheetActions = ({ close, makeDefault, edit, remove }: Actions) => ({
  onClose: close,
  onPressMakeDefault() {
    close();
    afterSheet(makeDefault);
  },
  onPressEdit() {
    close();
    edit();
  },
  onPressRemove() {
    close();
    afterSheet(remove);
  },
});
