import { Loading } from '@/common/components/Base/loading/Loading';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { LoadFailed } from '@/common/components/UI/LoadFailed';
import type { Waiting } from '@/common/functions/later';

/** Stands in for a screen that is still being fetched, or could not be shown. */
export function NoScreen({ again }: Waiting) {
  const styles = useStyles();
  return again ? <LoadFailed onRetry={again} style={styles.screen} /> : <Loading />;
}

const useStyles = themedStyles(({ background }) => ({ screen: { flex: 1, backgroundColor: background.white } }));
