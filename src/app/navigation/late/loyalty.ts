export { KudoraStack } from '@/modules/loyalty/KudoraStack';
export { KudoraTabStack } from '@/modules/loyalty/KudoraTabStack';
export { NTFStack } from '@/modules/loyalty/nft/NTFStack';
export { GuideScreen } from '@/modules/loyalty/points/screens/GuideScreen';
export { KudoraScreen } from '@/modules/loyalty/points/screens/KudoraScreen';
export { WallpaperStack } from '@/modules/loyalty/wallpaper/WallpaperStack';
