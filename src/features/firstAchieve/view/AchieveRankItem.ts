import { component } from '#engine/scene/ClassRegistry';
import { RankingModule } from '#features/ranking/RankingModule';
import { viewPlayer } from '#features/ranking/ranked';
import { RankingWin } from '#features/ranking/view/RankingWin';
import type { Id } from '#framework/requests/Commands';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { IconConfig } from '#model/player/IconConfig';
import type { AchievementRow } from '../AchieveRankHelper';
import { DrawState, type FirstAchieveModel } from '../FirstAchieveModel';
import { FirstAchieveRegistry } from '../FirstAchieveRegistry';
import { AchieveRankItemH } from './AchieveRankItem.h';
import { AchieveRankWin } from './AchieveRankWin';
import { FirstRankWin } from './FirstRankWin';

/** One achievement: who reached it first, and its reward. */
@component('AchieveRankItem')
export class AchieveRankItem extends AchieveRankItemH {
  declare dataSource: AchievementRow;
  private rankType = '';
  private achieverId: Id | undefined;

  override onShow(): void {
    this.addClick(this.drawBtn, () => FirstAchieveRegistry.getDrawNet(this.rankType, this.dataSource.id), true);
    this.addClick(this.goBtn, this.go, true);
    this.addClick(this.playerBox, () => viewPlayer(this.achieverId), true);
  }

  setData({ id, baseId, achDesc, rewards }: AchievementRow, model: FirstAchieveModel): void {
    const state = model.getDrawState(baseId, id);
    const achiever = model.getFirstVo(baseId, id);
    this.rankType = model.rankType;
    this.achieverId = achiever?.id;
    this.taskNameTF.text = achDesc;
    this.rewsBox.array = rewards?.list;
    this.drawImg.visible = state === DrawState.CLAIMED;
    this.drawBtn.visible = state === DrawState.CLAIMABLE;
    this.goBtn.visible = state === DrawState.UNREACHED;
    this.playerBox.visible = !!achiever;
    this.emptyTF.visible = !achiever;
    this.playerAavatarImg.skin = IconConfig.get(achiever?.icon ?? 0)?.URL ?? '';
    this.playerNameTF.text = achiever?.name || RankingModule.ROBOT_NAME;
  }

  private go(): void {
    const { openFun } = this.dataSource;
    if (!openFun?.data) return;
    // Closed, as these windows would lie over the scene that opens.
    for (const window of [AchieveRankWin, RankingWin, FirstRankWin]) window.closeUI();
    StorageBoxMgr.closeBox();
    openFun.run();
  }
}
