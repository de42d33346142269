import { component } from '#engine/scene/ClassRegistry';
import { GroupFightingGloryRewardView } from '#features/ranking/reward/view/GroupFightingGloryRewardView';
import { claimableFirst } from '#model/claim/ClaimState';
import { TaskRow, type TaskRowData } from '#model/claim/TaskRow';
import type { Thresholds } from '#model/claim/Thresholds';
import type { RewardSOs } from '#model/reward/RewardSOs';
import { GroupFightingStageConfigLO } from '#tables/groupFighting/GroupFightingStageConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, list, stack, tabs, title, view } from '#ui/layout/pieces';
import { GroupFightingModule } from '../GroupFightingModule';
import { GroupFightingMsg } from '../GroupFightingMsg';
import { GroupFightingNetCmd } from '../GroupFightingNetCmd';
import { GroupFightingStageRewardItem } from './GroupFightingStageRewardItem';

const HEIGHT = 800;

const GroupFightingRewardWinH = bind(CBaseWin, {
  titleTF: title('论剑奖励'),
  tabBar: tabs(['每日', '段位', '荣耀']),
  hintTF: label('', { size: TypeSize.small, color: Look.fadedInk }),
  contentBox: stack(
    { w: 560, h: HEIGHT },
    {
      dailyList: list(() => TaskRow, { w: 560, h: HEIGHT }),
      stageList: list(() => GroupFightingStageRewardItem, { w: 560, h: HEIGHT, gap: 8 }),
      gloryView: view(() => GroupFightingGloryRewardView, { w: 560, h: HEIGHT }),
    },
  ),
});

const HINTS = ['每日零点重置，一键领取所有可领奖励', '赛季结束时，按所在段位发放', ''];

/** What battles earn: the boxes of the day, and what the season pays for the stage and for the place. */
@component('GroupFightingRewardWin')
export class GroupFightingRewardWin extends GroupFightingRewardWinH {
  override regView(): void {
    this.regViewFun(GroupFightingModule.ins, GroupFightingMsg.MODULE_INFO, this.showDaily);
  }

  override onShow(): void {
    this.tabBar.selectHandler = (index) => this.showTab(index);
    this.tabBar.selectIndex = 0;
    this.showDaily();
    this.dailyList.scrollToTop();
    this.showTab(0);
  }

  private showTab(index: number): void {
    const views = [this.dailyList, this.stageList, this.gloryView];
    for (const [place, each] of views.entries()) each.visible = place === index;
    this.hintTF.text = HINTS[index] ?? '';
    if (index === 1) this.showStages();
    if (index === 2) this.gloryView.onUpdate();
  }

  private showDaily(): void {
    const { attackBoxes, winBoxes, player } = GroupFightingModule.ins;
    const rows = [...boxRows(attackBoxes, player?.attackTimes), ...boxRows(winBoxes, player?.winTimes)];
    this.dailyList.array = rows.sort(claimableFirst);
    this.tabBar.redDots = [attackBoxes.due.length + winBoxes.due.length > 0];
  }

  /** The highest first. */
  private showStages(): void {
    const paid = GroupFightingStageConfigLO.getAll().filter(({ endRewardList }) => endRewardList?.list.length);
    this.stageList.array = [...paid].reverse().map((stage) => ({ stage, rewards: stage.endRewardList }));
  }
}

interface Box {
  id: number;
  title: string;
  rewardList?: RewardSOs | undefined;
}

function boxRows<Row extends Box>(boxes: Thresholds<Row>, progress = 0): TaskRowData[] {
  return boxes.rows.map((row) => ({
    text: row.title,
    progress,
    total: row.id,
    rewards: row.rewardList?.list,
    state: boxes.stateOf(row),
    onClaim: () => GroupFightingNetCmd.ins.drawDailyReward(),
  }));
}
