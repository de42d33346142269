import { rows } from '#tables/core/TableWriter';
import { PlantOrderQualityConfigLO } from '#tables/home/PlantOrderQualityConfigLO';

export default rows(
  PlantOrderQualityConfigLO,
  ['山下农户', '药铺掌柜', '镖局厨娘', '名医弟子', '宫中采办'].map((name, index) => ({ id: index + 1, name })),
);
