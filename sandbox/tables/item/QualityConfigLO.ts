import { Ink } from '#sandbox/art/palette';
import { rows } from '#tables/core/TableWriter';
import { QualityConfigLO } from '#tables/item/QualityConfigLO';
import { QUALITIES } from './qualities';

export default rows(
  QualityConfigLO,
  QUALITIES.map(({ id, name, color, strokeColor }) => ({
    id,
    name,
    url: `img_common_pzk0${id}`,
    qualityBgImg: `img_common_modelBg_pz${id}`,
    qualityFrameImg: `img_common_modelBg_dk${id}`,
    eff: id < 4 ? '' : `item_quality_${id}`,
    color,
    storkeColor: strokeColor,
    buffColor: strokeColor,
    buffStrokeColor: Ink.ink,
  })),
);
