import { BattleType } from '#battle/sim/data/BattleType';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankType } from '#features/ranking/RankType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { DSBattleScene } from './battle/DSBattleScene';
import { darkSingleConditions } from './conditions';
import './DarkSingleModule';
import './DarkSingleNetCmd';
import { DarkSingleResultConfig } from './DarkSingleResultConfig';
import { DarkSingleAttackGuide } from './guides';
import { HideSwordScene } from './view/HideSwordScene';

export function register(): void {
  ConditionMgr.register(darkSingleConditions);
  const { name } = BattleType.DARK_SINGLE;
  BattleRoomMgr.ins.registerRoom(name, DSBattleScene);
  BattleResultRegistry.ins.register(name, new DarkSingleResultConfig());
}

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.DARK_SINGLE, HideSwordScene),
  guides: (registry) => registry.regMainOnly({ DarkSingleAttackGuide }),
  ranks: (registry) => registry.reg(new BaseRankData(RankType.DARK_SINGLE)),
};
