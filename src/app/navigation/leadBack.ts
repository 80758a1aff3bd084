import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { backKey } from '@/platform/screen/backKey';

type Container = NavigationContainerRefWithCurrent<Record<string, object | undefined>>;
type State = ReturnType<Container['getRootState']>;

/** How often the focused screen and those below it can go back. */
function depthOf(state?: State): number {
  if (!state) return 0;
  const { routes, index, type, history } = state;
  const own = type === 'tab' ? (history?.length ?? 1) - 1 : index;
  return own + depthOf(routes[index]?.state as State | undefined);
}

/** Hands the screens to the back key. */
export const leadBack = (container: Container): void =>
  backKey.leadThrough({
    depth: () => depthOf(container.getRootState()),
    goBack: () => container.goBack(),
    onChange: (changed) => void container.addListener('state', changed),
  });
