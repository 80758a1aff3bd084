import { CM } from '@/common/components/Base/theme/CM';

/** The side of the square hotel and room pictures of a booking. */
export const SizeImage = (CM.screenWidth() * 88) / 390;
