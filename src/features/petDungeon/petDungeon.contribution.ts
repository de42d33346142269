import { BattleType } from '#battle/sim/data/BattleType';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import { CommonResultConfig } from '#battle/view/results/CommonResultConfig';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankType } from '#features/ranking/RankType';
import type { RankEntry } from '#features/ranking/records';
import { TableRewardData } from '#features/ranking/reward/TableRewardData';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { PetDungeonLvConfigLO } from '#tables/petDungeon/PetDungeonLvConfigLO';
import { PetDungeonRankConfigLO } from '#tables/petDungeon/PetDungeonRankConfigLO';
import { PetDungeonStartGuide } from './guides';
import { PetDungeonMapMovementManager } from './map/PetDungeonMapMovementManager';
import { PetDungeonModule } from './PetDungeonModule';
import { PetDungeonScene } from './pages/PetDungeonScene';

/** The ranking of the dungeon, by levels. */
class PetDungeonRankData extends BaseRankData {
  override getCustomValue(entry?: RankEntry): string {
    return PetDungeonLvConfigLO.get(entry?.value ?? 0)?.name ?? '0';
  }
}

const seasonRewards = new TableRewardData(RankType.PET_DUNGEON, () => [
  {
    uiId: UiId.PET_DUNGEON_RANK_REW,
    rows: PetDungeonRankConfigLO.getAll().map(({ id: rank, rewards }) => ({ rank, rewards })),
    bottomDesc: '<color=#5D6779>活动结束后通过邮件发送</color>',
  },
]);

export function register(): void {
  BattleResultRegistry.ins.register(BattleType.PET_DUNGEON.name, new CommonResultConfig());
  BattleRoomMgr.ins.registerLandscape(BattleType.PET_DUNGEON.name, () => PetDungeonModule.ins.shownLevel);
  BattleRoomMgr.ins.registerMap((isFree) => PetDungeonMapMovementManager.ins.changeInsMainSceneVisible(isFree));
}

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.PET_DUNGEON, PetDungeonScene);
  },
  guides: (r) => r.reg({ PetDungeonStartGuide }),
  ranks: (registry) => registry.reg(new PetDungeonRankData(RankType.PET_DUNGEON)),
  rankRewards: (registry) => registry.reg(seasonRewards),
};
