export interface TimeWheelProps {
  /** Date and time; only the time is changed. */
  value: Date;
  min?: Date;
  max?: Date;
  /** Minutes between two times that can be chosen. */
  step: number;
  /** Called at every turn of a wheel, and when a dialog is confirmed. */
  onChange: (time: Date) => void;
  /** A dialog has closed, whether it was confirmed or not. */
  onClose: () => void;
  /** What a dialog's buttons say. */
  confirm: string;
  cancel: string;
  /** What a browser's screen reader calls the wheels. */
  hour: string;
  minute: string;
  /** Of the buttons, and of the time that is chosen. */
  color: string;
  fontFamily: string;
}
