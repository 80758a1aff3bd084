import { CommonActions, type NavigationContainerRefWithCurrent, StackActions } from '@react-navigation/native';
import type { Navigation, Route } from '@/core/navigation/Navigation';
import { nestedRoutes } from '@/core/navigation/nestedRoutes';

type Container = NavigationContainerRefWithCurrent<Record<string, object | undefined>>;
type State = ReturnType<Container['getRootState']>;

/** Whether a navigator from the root to the focused screen has a route of this name. */
function isKnown(name: string, state: State | undefined): boolean {
  if (!state) return false;
  const inner = state.routes[state.index ?? 0]?.state as State | undefined;
  return Boolean(state.routeNames?.includes(name)) || isKnown(name, inner);
}

/** The kit opens the inner screen that parameters name only once for each object, and a button may keep its own. */
const copyOf = (params: object | undefined) => params && { ...params };

/** The app-wide navigation, on the container that the app draws. */
export function navigationHandle(container: Container): Navigation {
  const dispatch: Container['dispatch'] = (action) => {
    if (container.isReady()) container.dispatch(action);
  };
  return {
    navigate(name, given) {
      const params = copyOf(given);
      const stack = nestedRoutes[name];
      if (stack && !isKnown(name, container.isReady() ? container.getRootState() : undefined))
        dispatch(CommonActions.navigate(stack, { screen: name, params, pop: true }, { pop: true }));
      else dispatch(CommonActions.navigate(name, params, { pop: true }));
    },
    push: (name, params) => dispatch(StackActions.push(name, copyOf(params))),
    reset(index, given) {
      const routes = given.map((route) => ({ ...route, params: copyOf(route.params) }));
      dispatch(CommonActions.reset({ index, routes } as Parameters<typeof CommonActions.reset>[0]));
    },
    pop: (count = 1) => dispatch(StackActions.pop(count)),
    getState: () => (container.isReady() ? (container.getRootState() as { routes: readonly Route[] }) : undefined),
    getCurrentRoute: () => (container.isReady() ? container.getCurrentRoute() : undefined),
  };
}
