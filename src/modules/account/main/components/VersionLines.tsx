/*
 * Prints the app's version and build number, and below them the service's version if its switch is
 * on. The second line is a component of its own so that its load starts only when it is mounted:
 * with the switch off, nothing is fetched.
 */
import { View } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { DeviceManager } from '@/core/device/DeviceManager';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { useTranslation } from '@/core/locale/useTranslation';
import { VersionAPIManager } from '@/core/lookups/VersionAPIManager';
import { useFirstLoad } from '../../components/useFirstLoad';

/** The version of the app and, for its developers, that of the member service. */
export function VersionLines() {
  const { t } = useTranslation();
  // The two names must match the placeholders in the translated text, since the object is handed
  // over as it is.
  const version = { appVersion: DeviceManager.getAppVersion(), buildNumber: DeviceManager.getAppBuildNumber() };
  return (
    <View>
      <TextStyled centered size="textSmall" color="textBody">
        {t('app.version', version)}
      </TextStyled>
      {AppMenuConfigManager.get('develop.api.version').visible && <ServiceVersion />}
    </View>
  );
}

/** Says nothing until the service has. */
function ServiceVersion() {
  useTranslation();
  // Asks the service only when no version is held yet, so opening the page again reuses the
  // earlier answer.
  useFirstLoad(async () => VersionAPIManager.version ?? VersionAPIManager.fetch());
  // Read at each render and not kept in state, so the render after the load finds the new values.
  const { version, deploy_date } = VersionAPIManager;
  // While there is no version the line is left out altogether, so the date is never formatted
  // without one.
  if (!version) return null;
  return (
    <TextStyled centered size="bage" color="textBody">
      {`API VERSION ${version} || ${TextFormatUtil.dateTimeFormat4(deploy_date)}`}
    </TextStyled>
  );
}
