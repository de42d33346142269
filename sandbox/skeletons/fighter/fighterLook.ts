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
}
