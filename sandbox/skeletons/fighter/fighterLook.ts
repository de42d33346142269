export type Disguise = 'mask' | 'beard' | 'eyePatch' | 'headband' | 'strawHat' | 'turban' | 'furCap' | 'demonFace';

export interface FighterLook {
  isLady: boolean;
  robe: string;
  robeShade: string;
  trim: string;
  inner: string;
  sash: string;
  hair: string;
  skin: string;
  metal: string;
  /** The colour of inner strength. */
  light: string;
  /** What is worn on the head, from the skin outwards. */
  disguise?: readonly Disguise[];
  /** Times the usual size. */
  size?: number;
}
