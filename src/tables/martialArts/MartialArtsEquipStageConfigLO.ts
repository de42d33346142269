import { Costs, Float, Int, table } from '../core/table';

/** The stages of a quality, rising. Chance and price are those of leaving a stage. */
export const MartialArtsEquipStageConfigLO = table('MartialArtsEquipStageConfigLO', {
  id: Int,
  quality: Int,
  stage: Int,
  rate: Float,
  costItemList: Costs,
  /** How many extra attributes come with reaching the stage. */
  attrsAdd: Int,
});
