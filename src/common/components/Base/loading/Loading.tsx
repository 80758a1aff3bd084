import { View } from 'react-native';
import { themedStyles } from '../theme/themedStyles';
import { LoadingView } from './LoadingView';

/** Fills its parent while a screen has nothing to show yet. */
export function Loading() {
  return (
    <View style={useStyles().screen}>
      <LoadingView type="loading_default" width={300} height={300} />
    </View>
  );
}

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: background.white },
}));
