import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { followReconnection } from '#login/account/followReconnection';
import { ClaimState } from '#model/claim/ClaimState';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { box, button, image, label, list, title, view } from '#ui/layout/pieces';
import { TeamTowerModule } from '../TeamTowerModule';
import { TeamTowerMsg } from '../TeamTowerMsg';
import { TeamTowerNetCmd } from '../TeamTowerNetCmd';
import { TeamDungeonRankTopView } from './TeamDungeonRankTopView';
import { TeamTowerAchievementItem } from './TeamTowerAchievementItem';

const TeamTowerServerRewardWinH = bind(CBaseWin, {
  titleTF: title('全服奖励'),
  podiumBox: box(
    { w: 560, h: 320 },
    {
      hillsImg: image('img_phb_banner', { x: 0, y: 0, w: 560, h: 320 }),
      memberTwo: view(() => TeamDungeonRankTopView, { x: -184, y: -24 }),
      memberThree: view(() => TeamDungeonRankTopView, { x: 184, y: -24 }),
      memberOne: view(() => TeamDungeonRankTopView, { x: 0, y: 8 }),
    },
  ),
  layerTF: label('', { w: 560 }),
  levelList: list(() => TeamTowerAchievementItem, { w: 560, h: 432 }),
  drawBtn: button('一键领取', { main: true }),
});

/** When a team passes certain levels, every player of the server is paid. */
@component('TeamTowerServerRewardWin')
export class TeamTowerServerRewardWin extends TeamTowerServerRewardWinH {
  override regView(): void {
    this.regViewFun(TeamTowerModule.ins, TeamTowerMsg.CHANGE, this.showLevels);
    followReconnection(this, this.showBest);
  }

  override onShow(): void {
    this.addClick(this.drawBtn, this.drawAll);
    this.showLevels();
    const { levels } = this;
    const drawn = levels.rows.filter((row) => levels.stateOf(row) === ClaimState.CLAIMED).length;
    this.levelList.scrollTo(Math.max(0, drawn - 1));
    this.showBest();
  }

  private showBest(): void {
    TeamTowerNetCmd.ins.netShowServicePassPlayer((players) => {
      const places = [this.memberOne, this.memberTwo, this.memberThree];
      for (const [index, place] of places.entries()) place.setMember(index + 1, players?.[index]);
    });
  }

  private get levels() {
    return TeamTowerModule.ins.serverRewards(TeamTowerModule.ins.activityInfo.difficult);
  }

  private showLevels(): void {
    const { levels } = this;
    this.layerTF.text = `全服最高已攻破：${TeamTowerModule.ins.serverPassed(TeamTowerModule.ins.activityInfo.difficult)}层`;
    this.levelList.array = levels.rows.map((row) => ({
      level: row,
      rewards: row.serviceRewards?.list,
      state: levels.stateOf(row),
      onClaim: () => this.drawAll(),
    }));
  }

  private drawAll(): void {
    const { dueIds } = this.levels;
    if (dueIds.length === 0) App.tips.toast('暂无可领取的奖励');
    else TeamTowerNetCmd.ins.drawServerRewards(TeamTowerModule.ins.activityInfo.difficult, dueIds);
  }
}
