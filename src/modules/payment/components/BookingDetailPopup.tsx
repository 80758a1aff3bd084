type Props = { visible: boolean; onClose: () => void };

export const BookingDetailPopup = (_props: Props) => null;
