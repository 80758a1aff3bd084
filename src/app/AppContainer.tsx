/*
 * Draws the root of the app and drives its start through one Startup object. Effects run the
 * start, keep listeners alive while the component is mounted and follow the chosen language. The
 * view waits for AppStore: until it says the app is ready and names a route, the splash is drawn,
 * and after that the navigation container opens at that route. The container reports back to the
 * same Startup when it is ready and on every change of its state.
 */
import { NavigationContainer } from '@react-navigation/native';
import { autorun } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { navigationTheme } from '@/common/components/Base/theme/navigationTheme';
import { ThemeProvider } from '@/common/components/Base/theme/ThemeProvider';
import { ThemeProviderStyled } from '@/common/components/Base/theme/ThemeProviderStyled';
import { useStores } from '@/common/functions/hook/useStores';
import { AuthManager } from '@/core/auth/AuthManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { onKeptPage } from '@/platform/device/comeback';
import { backKey } from '@/platform/screen/backKey';
import { setPageLanguage } from '@/platform/screen/pageLanguage';
import { ErrorBoundary } from './ErrorBoundary';
import { leadBack } from './navigation/leadBack';
import { leadFocus } from './navigation/leadFocus';
import { RootNavigator } from './navigation/RootNavigator';
import { AlertHost } from './overlays/AlertHost';
import { LoadingOverlay } from './overlays/LoadingOverlay';
import { SplashView } from './overlays/SplashView';
import { StickyToastHost } from './overlays/StickyToastHost';
import { Startup } from './startup/Startup';

/** Draws the splash view until the start is done, then the app, and above both what every screen may need. */
export const AppContainer = observer(function AppContainer() {
  const stores = useStores();
  const { route, theme, isAppReady } = stores.AppStore;
  // The initialiser form makes one Startup for as long as the component is mounted. The effects
  // depend on it, so a new object on each draw would start the app again.
  const [startup] = useState(() => new Startup(stores));

  useEffect(() => {
    // Not awaited, so listening begins while the start is still running. What listen returns is
    // the clean-up of this effect.
    startup.initialApp().catch(() => {});
    return startup.listen();
  }, [startup]);
  useEffect(() => leadFocus(startup.container), [startup]);
  // Does nothing on mount: the inner function is the clean-up and runs when the component goes.
  useEffect(() => () => backKey.rest(), []);
  useEffect(() => onKeptPage(() => AuthManager.dropFormerMember()), []);
  // The autorun runs at once, then again whenever the locale is replaced. It returns its disposer,
  // which the effect hands on as its clean-up.
  useEffect(() => autorun(() => setPageLanguage(stores.locale.locale)), [stores]);

  return (
    <>
      <StatusBar barStyle="dark-content" />
      <ThemeProvider theme={theme.colors}>
        <ErrorBoundary onError={() => startup.onThrow()}>
          {isAppReady && route ? (
            <ThemeProviderStyled theme={theme}>
              <NavigationContainer
                ref={startup.container}
                theme={navigationTheme(theme)}
                // Addresses reach the app only as links: the container would take them for route names, past every gate.
                linking={undefined}
                navigationInChildEnabled
                documentTitle={{ enabled: false }}
                onReady={() => {
                  // By now the container ref is filled and its navigator is drawn.
                  leadBack(startup.container);
                  startup.onNavigatorReady();
                }}
                onStateChange={() => startup.onNavigation()}
              >
                <RootNavigator firstRoute={route} onPincodePassed={startup.onPincodePassed} />
              </NavigationContainer>
            </ThemeProviderStyled>
          ) : (
            <SplashView />
          )}
          {ConfigurationManager.get('app.loading.overlay') === 'true' && <LoadingOverlay />}
          <AlertHost />
          <StickyToastHost />
        </ErrorBoundary>
      </ThemeProvider>
    </>
  );
});
