/** What the pickers for dates and for times have in common. */
export interface WheelProps {
  value: Date;
  min?: Date;
  max?: Date;
  /** Called at every turn of a wheel, and when a dialog is confirmed. */
  onChange: (value: Date) => void;
  /** A dialog has closed, whether it was confirmed or not. */
  onClose: () => void;
  /** What a dialog's buttons say. */
  confirm: string;
  cancel: string;
  /** The colour of the buttons, and of the value that is chosen. */
  color: string;
  fontFamily: string;
}
