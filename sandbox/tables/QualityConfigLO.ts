import { rows } from '#tables/core/TableWriter';
import { QualityConfigLO } from '#tables/QualityConfigLO';

/** Name, a colour that can be read on paper, and a light one for outlines and for text on ink. */
const QUALITIES = [
  ['凡品', '#6d6257', '#e0d6c6'],
  ['良品', '#3f7d68', '#a9dcb8'],
  ['上品', '#3d6a94', '#a8d0f2'],
  ['珍品', '#75518f', '#d9b6f0'],
  ['极品', '#a8621c', '#f8cd8a'],
  ['绝品', '#b23a2e', '#f9a898'],
  ['神品', '#a8324f', '#fbb0c8'],
] as const;

export default rows(
  QualityConfigLO,
  QUALITIES.map(([name, color, storkeColor], index) => ({
    id: index + 1,
    name,
    url: `img_common_pzk0${index + 1}`,
    qualityBgImg: `img_common_modelBg_pz${index + 1}`,
    qualityFrameImg: `img_common_modelBg_dk${index + 1}`,
    eff: index < 3 ? '' : `item_quality_${index + 1}`,
    color,
    storkeColor,
    buffColor: color,
    buffStrokeColor: storkeColor,
  })),
);
