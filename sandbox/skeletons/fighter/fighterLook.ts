export interface FighterLook {
  robe: string;
  robeShade: string;
  trim: string;
  inner: string;
  sash: string;
  hair: string;
  skin: string;
  metal: string;
}
