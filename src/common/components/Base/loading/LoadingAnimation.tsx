import LOADING from '@/common/assets/animations/LoadingAnimation.json';
import LOADING_DEFAULT from '@/common/assets/animations/LoadingDefaultAnimation.json';
import BUSY from '@/common/assets/animations/LoadingFallbackAnimation.json';
import { LottiePlayer } from '@/platform/views/LottiePlayer';

type Props = { type?: string; onReady: () => void };

/** The moving picture of `LoadingView`, which loads this file when it first needs it. */
export const LoadingAnimation = ({ type, onReady }: Props) => (
  <LottiePlayer
    animation={type === 'loading' ? LOADING : type === 'loading_default' ? LOADING_DEFAULT : BUSY}
    onReady={onReady}
  />
);
