/** Holds everything that follows drags. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
