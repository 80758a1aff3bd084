import './lottie';
import LottieView, { type AnimationObject } from 'lottie-react-native';

type Props = { animation: AnimationObject; onReady: () => void };

const FILLED = { width: '100%', height: '100%' } as const;

/** Plays an animation over and over, as large as its box lets it be. Heavy: load it by `import()`. */
export const LottiePlayer = ({ animation, onReady }: Props) => (
  <LottieView
    source={animation}
    autoPlay
    loop
    style={FILLED}
    webStyle={FILLED}
    onAnimationLoaded={onReady}
    onAnimationLoop={onReady} // in a browser the first event can come before anybody listens
  />
);
