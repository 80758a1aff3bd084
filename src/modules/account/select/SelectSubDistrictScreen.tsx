import { NotBuiltScreen } from '@/common/components/UI/NotBuiltScreen';

export const SelectSubDistrictScreen = NotBuiltScreen;
