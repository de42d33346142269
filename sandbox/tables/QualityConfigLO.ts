import { rows } from '#tables/core/TableWriter';
import { QualityConfigLO } from '#tables/QualityConfigLO';

const QUALITIES = [
  ['凡品', '#6d6257', '#f3ead8'],
  ['良品', '#3f7d68', '#e4efe6'],
  ['上品', '#3d6a94', '#e2eaf1'],
  ['珍品', '#75518f', '#ebe3f0'],
  ['极品', '#b8782a', '#f6ead2'],
  ['绝品', '#b23a2e', '#f5e1dc'],
  ['神品', '#a8324f', '#f6dfe6'],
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
