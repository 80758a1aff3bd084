import { useEffect, useState } from 'react';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { ContactBubble, type Point } from './ContactBubble';

/** Milliseconds after the screen was first drawn. */
const OPENS = 1000;
const EXPANDS = 3000;
const COLLAPSES = 5000;
const CLOSES = 7000;

type Props = {
  /** Where on the screen the header's contact icon is: the closed bubble goes there. */
  iconTransitionCoordinate: Point;
};

/** The contact bubble of a screen, which calls this as a hook and draws `Component` over its content. */
export function ContactPopup({ iconTransitionCoordinate }: Props) {
  const [isOpen, setOpen] = useState(false);
  const [isExpanded, setExpanded] = useState(false);

  useEffect(() => {
    const timers = [setTimeout(() => setOpen(true), OPENS)];
    if (ConfigurationManager.get('flight.search.result.contact.popup.should.self.animate') === '1')
      timers.push(
        setTimeout(() => setExpanded(true), EXPANDS),
        setTimeout(() => setExpanded(false), COLLAPSES),
        setTimeout(() => setOpen(false), CLOSES),
      );
    return () => timers.forEach(clearTimeout);
  }, []);

  return {
    Component: (
      <ContactBubble
        isOpen={isOpen}
        isExpanded={isExpanded}
        restingPoint={iconTransitionCoordinate}
        onPress={() => setExpanded(!isExpanded)}
        onClose={() => setOpen(false)}
      />
    ),
    togglePopup: () => {
      setExpanded(false);
      setOpen(!isOpen);
    },
    isOpen,
  };
}
