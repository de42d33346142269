export type Disguise =
  | 'wrinkles'
  | 'scar'
  | 'moustache'
  | 'goatee'
  | 'beard'
  | 'eyePatch'
  | 'mask'
  | 'veil'
  | 'demonFace'
  | 'headband'
  | 'strawHat'
  | 'lotusLeaf'
  | 'turban'
  | 'furCap'
  | 'scholarCap'
  | 'helmet'
  | 'blossom'
  | 'crescent'
  | 'phoenixCrown';

export type Hairdo =
  | 'topKnot'
  | 'ponytail'
  | 'loose'
  | 'shaggy'
  | 'mane'
  | 'tucked'
  | 'bald'
  | 'loops'
  | 'buns'
  | 'braid'
  | 'highBun'
  | 'sideBun'
  | 'rings';

export type Mien = 'calm' | 'fierce' | 'merry' | 'cold';

export type Mantle = 'armour' | 'fur' | 'scarf' | 'beads';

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
  /** A top knot by default, loops for a lady. */
  hairdo?: Hairdo;
  mien?: Mien;
  /** What is worn on the head, from the skin outwards. */
  disguise?: readonly Disguise[];
  /** What lies over the robe. */
  mantle?: Mantle;
  /** The colour of a sword or a sabre that is not of steel. */
  blade?: string;
  /** The long weapon is a staff of metal, not a spear. */
  hasStaff?: boolean;
  /** Times the usual size. */
  size?: number;
  /** Times the usual width at that size. */
  girth?: number;
}

/** `colors`: robe, its shade, trim, sash, and the light of the blows. */
export function dressedIn(colors: string) {
  const [robe = '', robeShade = '', trim = '', sash = '', light = ''] = colors.split(' ');
  return { robe, robeShade, trim, sash, light };
}
