import { BattleType } from '#battle/sim/data/BattleType';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import { ChatType } from '#features/chat/records';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { AutoRewardMgr } from '#model/reward/AutoRewardMgr';
import { JiangHuOrderAssistGuide, JiangHuOrderAttackGuide, JiangHuOrderCreateTeamGuide } from './guides';
import { JiangHuOrderBattleResultConfig } from './JiangHuOrderBattleResultConfig';
import './TeamDungeonModule';
import './TeamDungeonNetCmd';
import { JiangHuOrderCardView } from './view/JiangHuOrderCardView';
import { JiangHuOrderMainView } from './view/JiangHuOrderMainView';

export function register(): void {
  BattleResultRegistry.ins.register(BattleType.TEAM_DUNGEON.name, new JiangHuOrderBattleResultConfig());
  AutoRewardMgr.offers.add('extraDropRewards');
}

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.JIANGHU_ORDER, JiangHuOrderMainView),
  chat: (registry) => registry.regCard(ChatType.TEAM_DUNGEON, JiangHuOrderCardView),
  guides: (registry) => registry.reg({ JiangHuOrderAssistGuide, JiangHuOrderAttackGuide, JiangHuOrderCreateTeamGuide }),
};
