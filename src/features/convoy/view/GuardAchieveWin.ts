import { component } from '#engine/scene/ClassRegistry';
import { TaskRow, type TaskRowData } from '#model/claim/TaskRow';
import { GuardCorpsAchieveConfigLO } from '#tables/convoy/GuardCorpsAchieveConfigLO';
import { GuardPlayerAchieveConfigLO } from '#tables/convoy/GuardPlayerAchieveConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, tabs, title } from '#ui/layout/pieces';
import { GuardModule } from '../GuardModule';
import { GuardMsg } from '../GuardMsg';
import { GuardNetCmd } from '../GuardNetCmd';

const GuardAchieveWinH = bind(CBaseWin, {
  titleTF: title('拦截成就'),
  tabBar: tabs(['个人', '帮派']),
  list: list(() => TaskRow, { h: 760 }),
});

/** Rewards for attacks on carts: the player's own, and those of the whole guild. One tap claims all of a tab. */
@component('GuardAchieveWin')
export class GuardAchieveWin extends GuardAchieveWinH {
  override regView(): void {
    this.regViewFun(GuardModule.ins, [GuardMsg.GUARD_ACHIEVE_UPDATE, GuardMsg.GUARD_MODULE_INFO], this.updateView);
  }

  override onShow(): void {
    this.tabBar.selectHandler = () => {
      this.updateView();
      this.list.scrollTo(0);
    };
    this.tabBar.selectIndex = 0;
    this.updateView();
  }

  private updateView(): void {
    const { playerAchievements, corpsAchievements, info } = GuardModule.ins;
    const isPlayer = this.tabBar.selectIndex === 0;
    const achievements = isPlayer ? playerAchievements : corpsAchievements;
    const progress = (isPlayer ? info?.attackTimes : info?.corpsInfo.attackTimes) ?? 0;
    this.tabBar.redDots = [playerAchievements, corpsAchievements].map(({ due }) => due.length > 0);
    const rows = isPlayer ? GuardPlayerAchieveConfigLO.getAll() : GuardCorpsAchieveConfigLO.getAll();
    this.list.array = rows.map(
      (row): TaskRowData => ({
        text: row.name,
        progress,
        total: row.id,
        rewards: row.rewards?.list,
        state: achievements.stateOf(row),
        onClaim: () => {
          if (isPlayer) GuardNetCmd.ins.drawPlayerAchieveReward(playerAchievements.dueIds);
          else GuardNetCmd.ins.drawCorpsAchieveReward(corpsAchievements.dueIds);
        },
        onGo: () => this.closeSelf(),
      }),
    );
  }
}
