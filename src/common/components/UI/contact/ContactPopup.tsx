import { useEffect, useRef, useState } from 'react';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { ContactBubble, type Point } from './ContactBubble';

/** Milliseconds after the screen was first drawn. */
const OPENS = 1000;
const EXPANDS = 3000;
const COLLAPSES = 5000;
const CLOSES = 7000;
/** The bubble closes earlier without the demonstration: it lies over prices. */
const CLOSES_EARLY = 4000;

type Props = {
  /** Where on the screen the header's contact icon is: the closed bubble goes there. */
  iconTransitionCoordinate: Point;
};

/** The contact bubble of a screen, which calls this as a hook and draws `Component` over its content. */
export function ContactPopup({ iconTransitionCoordinate }: Props) {
  const [isOpen, setOpen] = useState(false);
  const [isExpanded, setExpanded] = useState(false);
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);

  useEffect(() => {
    const demonstrates = ConfigurationManager.get('flight.search.result.contact.popup.should.self.animate') === '1';
    timers.current = [
      setTimeout(() => setOpen(true), OPENS),
      setTimeout(() => setExpanded(demonstrates), EXPANDS),
      setTimeout(() => setExpanded(false), COLLAPSES),
      setTimeout(() => setOpen(false), demonstrates ? CLOSES : CLOSES_EARLY),
    ];
    return () => timers.current.forEach(clearTimeout);
  }, []);

  /** Once the traveller has used it, it does nothing more by itself. */
  const byHand = (change: () => void) => () => {
    timers.current.forEach(clearTimeout);
    change();
  };
  return {
    Component: (
      <ContactBubble
        isOpen={isOpen}
        isExpanded={isExpanded}
        restingPoint={iconTransitionCoordinate}
        onPress={byHand(() => setExpanded(!isExpanded))}
        onClose={byHand(() => setOpen(false))}
      />
    ),
    togglePopup: byHand(() => {
      setExpanded(false);
      setOpen(!isOpen);
    }),
    isOpen,
  };
}
