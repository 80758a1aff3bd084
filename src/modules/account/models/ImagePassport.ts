import { ImageProfile } from './ImageProfile';

/** The picture of a passport. */
export class ImagePassport extends ImageProfile {}
