const CELL = ['', '', '', '', 'daojukuang_huang', 'daojukuang_hong'];
const EQUIP_CELL = ['', '', '', '', 'fx_common_pzk05', 'fx_common_pzk06', 'fx_common_pzk07'];
const REWARD = ['', '02.img_liu', '03.img_lan', '04.img_zi', '05.img_cheng', '06.img_hong', '00.img_cai'];

/** Names of the effect skeletons of each quality. An empty name means no effect. */
export class QualityUrlUtil {
  /** The lasting glow on a reward cell. */
  static BASE_CELL_QUALITY_URL(quality: number): string {
    return CELL[quality] ?? '';
  }

  static EQUIP_CELL_QUALITY_URL(quality: number): string {
    return EQUIP_CELL[quality] ?? '';
  }

  /** The flash when a thing is obtained, played once. */
  static REWARD_QUALITY_URL(quality: number): string {
    return REWARD[quality] ?? '';
  }

  static MARTIAL_ARTS_QUALITY_URL(quality: number): string {
    if (quality < 3) return '';
    if (quality === 3) return 'gongfa_zi';
    return quality === 4 ? 'gongfa_cheng' : 'gongfa_jin';
  }
}
