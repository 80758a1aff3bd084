import {
  type ComponentRef,
  createContext,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import type { View } from 'react-native';
import { focusWithin } from '@/platform/screen/focusWithin';
import type { ScrollHandle } from '../layout/KeyboardAwareScrollViewWapper';
import { type InputTextMode, InputTextModeEnum } from './InputTextModeEnum';

type FieldView = ComponentRef<typeof View>;
type Place = {
  readonly isWarning: boolean;
  /** Unfolds the part of the form that the field lies in. */
  readonly unfold: () => void;
};

interface Guide {
  /** The traveller has tried to send the form: what is missing is wrong from then on. */
  readonly isTried: boolean;
  /** The fields with an error or a warning. */
  readonly wrong?: Map<FieldView, Place>;
  /** What the fields scroll in hands itself over. */
  readonly takeScroller?: (handle: ScrollHandle | null) => void;
  /** Gets the presses on the button while it is off. */
  readonly refuse?: () => void;
}

/** What the parts of a form know of each other. */
export const FormContext = createContext<Guide>({ isTried: false });

/** Unfolds the part of a form that a field lies in. */
export const Unfold = createContext(() => {});

/** The time until a change of the form is drawn (ms). */
const DRAWN = 50;
const GAP = 8;
const topOf = (view: FieldView) => view.getBoundingClientRect().top;

/**
 * Holds the fields of a form and the button that sends it. A press on the button while it is off marks what is missing,
 * and leads to the first field with an error, or else with a warning: some forms are held back by one.
 */
export function FormGuide({ isTried = false, children }: { isTried?: boolean; children: ReactNode }) {
  const [isRefused, setRefused] = useState(false);
  const [wrong] = useState(() => new Map<FieldView, Place>());
  const scroller = useRef<ScrollHandle>(null);
  const takeScroller = (handle: ScrollHandle | null) => {
    scroller.current = handle;
  };
  const refuse = () => {
    setRefused(true);
    setTimeout(() => {
      const [first] = [...wrong].sort(
        ([a, left], [b, right]) => Number(left.isWarning) - Number(right.isWarning) || topOf(a) - topOf(b),
      );
      if (!first) return;
      const [field, { unfold }] = first;
      unfold();
      setTimeout(() => {
        const content = scroller.current?.getInnerViewRef();
        if (content)
          scroller.current?.scrollTo({ y: Math.max(0, topOf(field) - topOf(content) - GAP), animated: true });
        focusWithin(field);
      }, DRAWN);
    }, DRAWN);
  };
  return <FormContext value={{ isTried: isTried || isRefused, wrong, takeScroller, refuse }}>{children}</FormContext>;
}

type Judged = { mode?: InputTextMode; useAsterisk?: boolean; isNeeded?: boolean };

/** How a field is drawn. One that has to be filled in is wrong once the traveller has tried to send the form without it. */
export function useFieldMode({ mode, useAsterisk, isNeeded = useAsterisk }: Judged, isFilled: boolean) {
  const { isTried } = use(FormContext);
  return isTried && isNeeded && !isFilled ? InputTextModeEnum.ERROR : mode;
}

/** Gives the ref for the view around a field: the form leads to it while something is wrong there. */
export function useFieldPlace(isError: boolean, isWarning: boolean) {
  const { wrong } = use(FormContext);
  const unfold = useEffectEvent(use(Unfold));
  const view = useRef<FieldView>(null);
  useEffect(() => {
    const field = view.current;
    if (!(isError || isWarning) || !field) return;
    wrong?.set(field, { isWarning, unfold: () => unfold() });
    return () => void wrong?.delete(field);
  }, [wrong, isError, isWarning]);
  return view;
}
