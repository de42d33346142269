import { component } from '#engine/scene/ClassRegistry';
import { claimableFirst } from '#model/claim/ClaimState';
import { TaskRow } from '#model/claim/TaskRow';
import { PetDungeonAchieveConfigLO } from '#tables/petDungeon/PetDungeonAchieveConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { PetDungeonModule } from '../PetDungeonModule';
import { PetDungeonMsg } from '../PetDungeonMsg';
import { PetDungeonNetCmd } from '../PetDungeonNetCmd';

/** What can be claimed comes first, what was claimed last. */
const PetDungeonAchieveWinH = bind(CBaseWin, { titleTF: title('秘境历练'), list: list(() => TaskRow, { h: 720 }) });

/** Rewards for the levels that were ever passed. */
@component('PetDungeonAchieveWin')
export class PetDungeonAchieveWin extends PetDungeonAchieveWinH {
  override regView(): void {
    this.regViewFun(PetDungeonModule.ins, [PetDungeonMsg.ACHIEVE_DRAW, PetDungeonMsg.UPDATE_DEPLOY_PET], this.redraw);
  }

  override onShow(): void {
    this.redraw();
  }

  private redraw(): void {
    const { info, cultivation } = PetDungeonModule.ins;
    const tasks = PetDungeonAchieveConfigLO.getAll().map((row) => ({
      text: row.title,
      progress: info.historyLv,
      total: row.id,
      isRecord: true,
      rewards: row.rewards?.list,
      state: cultivation.achievements.stateOf(row),
      onClaim: () => {
        if (cultivation.canDrawAchieve(row.id)) PetDungeonNetCmd.ins.drawAchievementReward(row.id);
      },
      onGo: () => this.closeSelf(),
    }));
    this.list.array = tasks.sort(claimableFirst);
  }
}
