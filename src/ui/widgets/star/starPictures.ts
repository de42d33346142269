import { StarType } from './StarType';

const HIGHEST = 'img_common_xingji_hg';
const STARS = ['xx', 'yl', 'ty'].flatMap((shape) =>
  ['lu', 'lan', 'zi', 'cheng', 'hong'].map((color) => `img_common_xingji_${shape}_${color}`),
);
const MARTIAL_ARTS = ['img_common_xingji_xx', 'img_common_xingji_yl', 'img_common_xingji_ty'];

/** The picture of a star. `tier` is the number of full rows before it. */
export function starPicture(type: StarType, tier: number): string {
  switch (type) {
    case StarType.FIRE:
      return `img_jcxx_bqbao_${tier}`;
    case StarType.MARTIAL_ARTS:
      return MARTIAL_ARTS[tier] ?? HIGHEST;
    case StarType.GROUP_FIGHTING:
      return 'img_common_xx02';
    default:
      return STARS[tier] ?? HIGHEST;
  }
}

/** The picture of a place without a star, in a row with `count` stars. Empty if there is none. */
export function emptySlotPicture(type: StarType, count: number): string {
  switch (type) {
    case StarType.FIRE:
      return '';
    case StarType.MARTIAL_ARTS:
      if (count > 14) return 'img_common_xingji_hgdk';
      if (count > 9) return 'img_common_xingji_tydk';
      return count > 5 ? 'img_common_xingji_yldk' : 'img_common_xingji_xxdk';
    case StarType.GROUP_FIGHTING:
      return 'img_common_xx01';
    default:
      return 'img_common_xx03';
  }
}
