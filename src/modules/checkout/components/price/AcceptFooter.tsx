import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { TotalRow } from './TotalRow';

type Props = {
  /** What the traveller has to agree to. */
  children: ReactNode;
  isAccept: boolean;
  title: string;
  total: number;
  text: string;
  onClose: () => void;
  onPress: () => void;
};

/** The foot of the last price sheet: the terms, the total, and the button that closes the sheet and books. */
export function AcceptFooter({ children, isAccept, title, total, text, onClose, onPress }: Props) {
  const book = () => {
    onClose();
    onPress();
  };
  return (
    <>
      {children}
      <TotalRow title={title} total={total} />
      <Button
        type="outline"
        size="large"
        text={text}
        disabled={!isAccept}
        onPress={book}
        containerStyle={styles.button}
      />
    </>
  );
}

const styles = StyleSheet.create({ button: { padding: 16, paddingTop: 0 } });
