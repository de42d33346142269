import { ModelInfo } from '../core/columns';
import { dict, Float, Int, list, Text, table } from '../core/table';

/** Monsters that fight like players. */
export const MonsterFighterLO = table('MonsterFighterLO', {
  id: Int,
  level: Int,
  modelInfo: ModelInfo,
  /** Rows of `MartialArtsStarConfigLO`. */
  maStarId: list(Int),
  fuzhuMaStarId: list(Int),
  /** `[move_stage;move_stage,…]`, one entry for each martial art. */
  xinfaGroup: Text,
  /** `[companion_stage,…]` */
  petIds: Text,
  initIds: list(Text),
  values: dict(Float),
  rates: dict(Float),
});
