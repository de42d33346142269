import { App } from '#framework/App';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import type { TrialBoss } from './CorpsTrialModule';

/** Absent, and logged, where the tables name a figure that they don't have. */
export function skinOfBoss({ modelId }: TrialBoss) {
  const row = RoleSkinLO.get(modelId);
  if (!row) App.log.error(`找不到${modelId}的模型配置`);
  return row;
}
