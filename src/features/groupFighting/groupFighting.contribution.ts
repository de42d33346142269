import { BattleType } from '#battle/sim/data/BattleType';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankType } from '#features/ranking/RankType';
import type { RankEntry } from '#features/ranking/records';
import { TableRewardData } from '#features/ranking/reward/TableRewardData';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { GroupFightingGloryRankConfigLO } from '#tables/groupFighting/GroupFightingGloryRankConfigLO';
import { GroupFightingModule } from './GroupFightingModule';
import { GroupFightingResultConfig } from './GroupFightingResultConfig';
import { GroupFightingMatchGuide } from './guides';
import { stageOf } from './stages';
import { GroupFightingScene } from './view/GroupFightingScene';

/** Its values are stages. */
class StageRankData extends BaseRankData {
  override getCustomValue(entry?: RankEntry): string {
    return stageOf(entry?.value)?.name ?? '无';
  }
}

const gloryRewards = new TableRewardData(RankType.GROUP_FIGHTING_GLORY, () => [
  {
    uiId: UiId.GROUP_FIGHTING_GLORY_RANK,
    rows: GroupFightingGloryRankConfigLO.getAll().map(({ id: rank, rewardList: rewards }) => ({ rank, rewards })),
    bottomDesc: '赛季结算时根据排名以邮件方式发放奖励',
  },
]);

export function register(): void {
  BattleResultRegistry.ins.register(BattleType.GROUP_FIGHTING.name, new GroupFightingResultConfig());
}

export const entry: FeatureEntry = {
  opens: (registry) =>
    registry.regOpenView(UiId.GROUP_FIGHTING, GroupFightingScene, () => GroupFightingModule.ins.isOpen),
  arenas: (registry) => registry.reg(UiId.GROUP_FIGHTING, GroupFightingModule.ins),
  // Tasks use the second name when their players know the way from the side menu.
  guides: (registry) =>
    registry.reg({ GroupFightingMatchGuide, GroupFightingMatchMainEnterGuide: GroupFightingMatchGuide }),
  ranks: (registry) =>
    registry.reg(new BaseRankData(RankType.GROUP_FIGHTING_GLORY), new StageRankData(RankType.GROUP_FIGHTING)),
  rankRewards: (registry) => registry.reg(gloryRewards),
};
