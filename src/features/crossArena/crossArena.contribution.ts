import { BattleType } from '#battle/sim/data/BattleType';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankType } from '#features/ranking/RankType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { reached, told } from '#model/condition/ConditionParser';
import { ArenaMsg } from './ArenaMsg';
import { CrossArenaModule } from './CrossArenaModule';
import { CrossArenaResultConfig } from './CrossArenaResultConfig';
import { crossArenaRewards } from './crossArenaRewards';
import { ArenaBattleBackGuide, ArenaBattleGuide } from './guides';
import { ArenaScene } from './view/ArenaScene';

const timesText = (times: string) => `${times}次`;

export function register(): void {
  BattleResultRegistry.ins.register(BattleType.CROSS_ARENA.name, new CrossArenaResultConfig());
  ConditionMgr.register({
    ARENA_CHALLENGE: reached(
      () => CrossArenaModule.ins.historyTimes,
      timesText,
      told(() => CrossArenaModule.ins, ArenaMsg.GET_CROSSARENA_INFO, ArenaMsg.ATTACK_MIRROR_ENENY),
      timesText,
    ),
  });
}

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.ARENA, ArenaScene),
  arenas: (registry) => registry.reg(UiId.ARENA, CrossArenaModule.ins),
  guides(registry) {
    // Tasks use the second name when their players know the way from the side menu.
    registry.reg({ ArenaBattleGuide, ArenaBattleMainEnterGuide: ArenaBattleGuide });
    registry.regMainOnly({ ArenaBattleBackGuide });
  },
  ranks: (registry) => registry.reg(new BaseRankData(RankType.CROSS_ARENA)),
  rankRewards: (registry) => registry.reg(crossArenaRewards),
};
