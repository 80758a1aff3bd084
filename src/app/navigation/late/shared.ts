// What any product may open: sign-in, pickers, the calendar, coupons, the payment.
export { Calendar } from '@/common/components/UI/Calendar';
export { WebViewScreen } from '@/common/components/UI/html/WebViewScreen';
// No screen, but on every product's first one: its animation libraries are larger than any product.
export { CarouselGallery } from '@/common/components/UI/landing/CarouselGallery';
export { SelectCountryPhoneCodeScreen } from '@/common/components/UI/pickers/SelectCountryPhoneCodeScreen';
export { SelectionList } from '@/common/components/UI/pickers/SelectionList';
export { SelectAirlineScreen } from '@/modules/account/select/SelectAirlineScreen';
export { SelectCityScreen } from '@/modules/account/select/SelectCityScreen';
export { SelectCountryScreen } from '@/modules/account/select/SelectCountryScreen';
export { SelectDistrictScreen } from '@/modules/account/select/SelectDistrictScreen';
export { SelectNationalityScreen } from '@/modules/account/select/SelectNationalityScreen';
export { SelectSubDistrictScreen } from '@/modules/account/select/SelectSubDistrictScreen';
export { AuthStack } from '@/modules/memberAccount/AuthStack';
export { ChangePincodeScreen } from '@/modules/memberAccount/screens/ChangePincodeScreen';
export { ConfirmOTPScreen } from '@/modules/memberAccount/screens/ConfirmOTPScreen';
export { ConfirmPincodeScreen } from '@/modules/memberAccount/screens/ConfirmPincodeScreen';
export { CreateNewPasswordEmailScreen } from '@/modules/memberAccount/screens/CreateNewPasswordEmailScreen';
export { CreateNewPasswordMobileScreen } from '@/modules/memberAccount/screens/CreateNewPasswordMobileScreen';
export { CreatePincodeScreen } from '@/modules/memberAccount/screens/CreatePincodeScreen';
export { UpdateAccountStack } from '@/modules/memberAccount/UpdateAccountStack';
export { PaymentStack } from '@/modules/payment/PaymentStack';
export { TaxInvoiceAddressScreen } from '@/modules/payment/taxInvoice/TaxInvoiceAddressScreen';
export { CouponsScreen } from '@/modules/promotion/coupon/screens/CouponsScreen';
export { LoadingScreen } from '../../screens/LoadingScreen';
