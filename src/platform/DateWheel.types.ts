export interface DateWheelProps {
  value: Date;
  min?: Date;
  max?: Date;
  /** The language of the app: "th". */
  locale: string;
  /** Called at every turn of a wheel, and when a dialog is confirmed. */
  onChange: (date: Date) => void;
  /** A dialog has closed, whether it was confirmed or not. */
  onClose: () => void;
  /** What a dialog's buttons say. */
  confirm: string;
  cancel: string;
  /** What a browser's screen reader calls the wheels. */
  day: string;
  month: string;
  year: string;
  /** Of the buttons, and of the date that is chosen. */
  color: string;
  fontFamily: string;
}
