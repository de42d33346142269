import { BattleType } from '#battle/sim/data/BattleType';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankType } from '#features/ranking/RankType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { kingRewards, scoreRewards } from './rankings/rankRewards';
import { SeekWayModule } from './SeekWayModule';
import { SeekWayMsg } from './SeekWayMsg';
import { SeekWayResultConfig } from './SeekWayResultConfig';
import { SeekwayMainScene } from './view/SeekwayMainScene';

const RANKINGS = [RankType.SEEK_WAY, RankType.KING_BATTLE, RankType.KING_BATTLE_HOT, RankType.KING_BATTLE_BET];

export function register(): void {
  BattleResultRegistry.ins.register(BattleType.SEEK_WAY.name, new SeekWayResultConfig());
}

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.SEEK_WAY, SeekwayMainScene, () => SeekWayModule.ins.isOpen),
  menuEvents: (registry) => registry.reg(SeekWayModule.ins, SeekWayMsg.UPDATE_STAGE),
  ranks: (registry) => registry.reg(...RANKINGS.map((type) => new BaseRankData(type, true))),
  rankRewards: (registry) => registry.reg(scoreRewards, kingRewards),
};
