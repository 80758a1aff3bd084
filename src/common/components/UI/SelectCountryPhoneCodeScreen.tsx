export { NotBuiltScreen as SelectCountryPhoneCodeScreen } from './NotBuiltScreen';
