import { component } from '#engine/scene/ClassRegistry';
import { RewardStrip } from '#model/cell/RewardStrip';
import type { TableRow } from '#tables/core/TableRow';
import { GroupArenaLevelSettlementRewardConfigLO } from '#tables/groupArena/GroupArenaLevelSettlementRewardConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { countdown, list, view } from '#ui/layout/pieces';
import { GroupArenaModule } from '../GroupArenaModule';
import { GroupArenaTitleItem } from './GroupArenaTitleItem';

const GroupArenaWeekRewardItemH = bind(
  CBaseView,
  { titleItem: view(() => GroupArenaTitleItem), rewardBox: view(() => RewardStrip, { w: 400 }) },
  { flow: 'row', frame: 'card', w: 560, h: 120 },
);

/** What a level pays. */
@component('GroupArenaWeekRewardItem')
class GroupArenaWeekRewardItem extends GroupArenaWeekRewardItemH {
  setData({ level, rewards }: TableRow<typeof GroupArenaLevelSettlementRewardConfigLO>): void {
    this.titleItem.setLevel(level);
    this.rewardBox.array = rewards?.list;
  }
}

const GroupArenaWeekRewardViewH = bind(
  CBaseView,
  {
    list: list(() => GroupArenaWeekRewardItem),
    timeTF: countdown('每周结算时通过邮件发送，$1后结算', { w: 560, color: Look.jade }),
  },
  { w: 560, h: 850 },
);

/** The reward tab of the season's end. */
@component('GroupArenaWeekRewardView')
export class GroupArenaWeekRewardView extends GroupArenaWeekRewardViewH {
  onUpdate(): void {
    this.list.array = GroupArenaLevelSettlementRewardConfigLO.getAll();
    this.list.scrollTo(0);
    this.timeTF.set(GroupArenaModule.ins.season?.settlementEndTime);
  }

  onHideView(): void {
    this.timeTF.stop();
  }
}
