import { component } from '#engine/scene/ClassRegistry';
import { followReconnection } from '#login/account/followReconnection';
import { ClaimState } from '#model/claim/ClaimState';
import { TaskRow, type TaskRowData } from '#model/claim/TaskRow';
import { EvilValleyAchievementConfigLO } from '#tables/evilValley/EvilValleyAchievementConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { EvilValleyModule } from '../EvilValleyModule';
import { EvilValleyMsg } from '../EvilValleyMsg';
import { EvilValleyNetCmd } from '../EvilValleyNetCmd';
import { EvilValleyBlockPreviewWin } from './EvilValleyBlockPreviewWin';

const EvilValleyTargetRewardWinH = bind(CBaseWin, {
  titleTF: title('星级目标'),
  targetList: list(() => TaskRow, { h: 840, empty: '本章没有星级目标' }),
});

/** What the stars of a chapter earn; what is drawn comes last. */
@component('EvilValleyTargetRewardWin')
export class EvilValleyTargetRewardWin extends EvilValleyTargetRewardWinH {
  private chapterId = 0;

  override regView(): void {
    this.regViewFun(EvilValleyModule.ins, EvilValleyMsg.GET_ACHIEVE, this.showTargets);
    followReconnection(this, this.showTargets);
  }

  override onRefresh(chapterId: number): void {
    this.chapterId = chapterId;
    this.showTargets();
  }

  private showTargets(): void {
    const chapter = EvilValleyModule.ins.getChapter(this.chapterId);
    if (!chapter) return;
    const targets = EvilValleyAchievementConfigLO.getMulti(['chapterId'], [chapter.id]).map(
      ({ id, starNum, rewards }, index, rows): TaskRowData => ({
        text: `本章达到${starNum}个星级目标`,
        progress: chapter.star,
        total: starNum,
        rewards: rewards?.list,
        state: chapter.achievements.stateOf(rows[index] as (typeof rows)[number]),
        onClaim: () => EvilValleyNetCmd.ins.drawPersonAchievement([id]),
        onGo: () => this.toBlock(),
      }),
    );
    const isDrawn = ({ state }: TaskRowData) => state === ClaimState.CLAIMED;
    this.targetList.array = [...targets.filter((each) => !isDrawn(each)), ...targets.filter(isDrawn)];
    this.targetList.scrollTo(0);
  }

  /** Leads to where the next star is to be won. */
  private toBlock(): void {
    const block = EvilValleyModule.ins.getChapter(this.chapterId)?.blocks.find(({ complete }) => !complete);
    if (!block) return;
    this.closeSelf();
    EvilValleyBlockPreviewWin.openUI(block.id);
  }
}
