import { component } from '#engine/scene/ClassRegistry';
import { TaskRow, type TaskRowData } from '#model/claim/TaskRow';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { CorpsMatchModule } from '../CorpsMatchModule';
import { CorpsMatchMsg } from '../CorpsMatchMsg';
import { CorpsMatchNetCmd } from '../CorpsMatchNetCmd';
import { CorpsMatchRewardWin } from './CorpsMatchRewardWin';

const CorpsMatchAchieveRewardViewH = bind(CBaseView, { list: list(() => TaskRow) }, { w: 560, h: 850 });

/** The player's deeds in the war, or those of the guild. One tap claims all of them. */
@component('CorpsMatchAchieveRewardView')
export class CorpsMatchAchieveRewardView extends CorpsMatchAchieveRewardViewH {
  private isPersonal = true;

  override regView(): void {
    const { CORPS_MATCH_MODULE_UPDATE, CORPS_MATCH_ACHIEVE_UPDATE } = CorpsMatchMsg;
    this.regViewFun(CorpsMatchModule.ins, [CORPS_MATCH_MODULE_UPDATE, CORPS_MATCH_ACHIEVE_UPDATE], this.draw);
  }

  onUpdate(isPersonal: boolean): void {
    this.isPersonal = isPersonal;
    this.draw();
    this.list.scrollTo(0);
  }

  private draw(): void {
    const { ownAchievements, guildAchievements } = CorpsMatchModule.ins;
    const achievements = this.isPersonal ? ownAchievements : guildAchievements;
    this.list.array = achievements.rows.map(
      (row): TaskRowData => ({
        text: row.name,
        progress: achievements.value,
        total: row.id,
        rewards: row.rewardList?.list,
        state: achievements.stateOf(row),
        onClaim: () => {
          if (this.isPersonal) CorpsMatchNetCmd.ins.drawAchieve();
          else CorpsMatchNetCmd.ins.drawCorpsAchieve();
        },
        onGo: () => CorpsMatchRewardWin.closeUI(),
      }),
    );
  }
}
