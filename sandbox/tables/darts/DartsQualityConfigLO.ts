import { rows } from '#tables/core/TableWriter';
import { DartsQualityConfigLO } from '#tables/darts/DartsQualityConfigLO';
import { GEAR_QUALITIES } from '../item/qualities';

const FRAME_CLIPS = ['liu', 'lan', 'zi', 'cheng', 'hong', 'jin'];

export default rows(
  DartsQualityConfigLO,
  GEAR_QUALITIES.map(({ id, name, color, strokeColor }, index) => ({
    id,
    name,
    color,
    strokeColor,
    pzwz: `img_pz_${id}`,
    pztb: `seal_${name}`,
    qualityAnim: id < 4 ? '' : `item_quality_${id}`,
    handbookBg: `img_biaoti_0${id}`,
    handbookStrokeColor: color,
    handbookSpine: FRAME_CLIPS[index],
    costNum: 10,
    num: id < 4 ? 3 : 4,
    successRate: (11 - id) / 10,
  })),
);
