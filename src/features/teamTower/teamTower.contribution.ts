import { BattleType } from '#battle/sim/data/BattleType';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { ChatType } from '#features/chat/records';
import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankType } from '#features/ranking/RankType';
import { TableRewardData } from '#features/ranking/reward/TableRewardData';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { MainPlace } from '#main/scene/MainPlace';
import { TeamTowerDifficultyConfigLO } from '#tables/teamTower/TeamTowerDifficultyConfigLO';
import { TeamTowerRankConfigLO } from '#tables/teamTower/TeamTowerRankConfigLO';
import { TeamTowerBattleScene } from './battle/TeamTowerBattleScene';
import { TeamTowerGuide } from './guides';
import './TeamTowerModule';
import './TeamTowerNetCmd';
import { TeamTowerResultConfig } from './TeamTowerResultConfig';
import { MainTeamBubble } from './view/MainTeamBubble';
import { TeamDungeonCardView } from './view/TeamDungeonCardView';
import { TeamDungeonScene } from './view/TeamDungeonScene';

export function register(): void {
  BattleRoomMgr.ins.registerRoom(BattleType.TEAM_TOWER.name, TeamTowerBattleScene);
  BattleResultRegistry.ins.register(BattleType.TEAM_TOWER.name, new TeamTowerResultConfig());
}

const rewardTabs = () =>
  TeamTowerDifficultyConfigLO.getAll().map(({ id, rankRewardTabUIID }) => ({
    uiId: rankRewardTabUIID,
    rows: TeamTowerRankConfigLO.getMulti(['difficulty'], [id]),
    bottomDesc: '<color=#5D6779>奖励于赛季结束后通过邮件发放</color>',
    sub: id,
  }));

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.TEAM_DUNGEON, TeamDungeonScene),
  widgets: (widgets) => widgets.add(MainTeamBubble, MainPlace.teamBubble),
  chat: (registry) => registry.regCard(ChatType.TEAM_TOWER, TeamDungeonCardView),
  guides: (registry) => registry.reg({ TeamTowerGuide }),
  ranks: (registry) => registry.reg(new BaseRankData(RankType.TEAM_TOWER)),
  rankRewards: (registry) => registry.reg(new TableRewardData(RankType.TEAM_TOWER, rewardTabs)),
};
