/*
 * Wraps an icon in a round touchable whose label is not drawn but given to screen readers, with
 * chosenState turning the isChosen flag into further props.
 */
import type { ReactNode } from 'react';
import { chosenState } from '@/common/components/Base/chosenState';
import { Touchable } from '@/common/components/Base/Touchable';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = { label: string; onPress: () => void; isChosen?: boolean; children: ReactNode };

/** A header's button: an icon on a white disc. */
export function RoundButton({ label, onPress, isChosen, children }: Props) {
  return (
    <Touchable
      accessibilityLabel={label}
      {...chosenState(isChosen)}
      hitSlop={4}
      onPress={onPress}
      style={useStyles().disc}
    >
      {children}
    </Touchable>
  );
}

/**
 * A radius of 16 is half of 32, which makes the square a circle. With the hitSlop of 4 on either
 * side, the area that takes a touch is 40 wide.
 */
const useStyles = themedStyles(({ background }) => ({
  disc: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: background.white,
  },
}));
