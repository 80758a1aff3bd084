import { NotBuiltScreen } from '@/common/components/UI/NotBuiltScreen';

export const ReportStack = NotBuiltScreen;
