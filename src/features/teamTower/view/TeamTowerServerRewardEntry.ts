import { component } from '#engine/scene/ClassRegistry';
import { RewardStrip } from '#model/cell/RewardStrip';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import { TeamTowerModule } from '../TeamTowerModule';
import { TeamTowerMsg } from '../TeamTowerMsg';
import { TeamTowerServerRewardWin } from './TeamTowerServerRewardWin';

const TeamTowerServerRewardEntryH = bind(
  CBaseView,
  {
    bgImg: image(LookPicture.card, { x: 0, y: 0, w: 240, h: 152, stretch: true }),
    titleTF: label('', { x: 0, y: 48, w: 232, size: TypeSize.small }),
    rewardStrip: view(() => RewardStrip, { x: 0, y: -20, w: 184 }),
  },
  { w: 240, h: 152 },
);

/** What the climb of the whole server brings next. Hidden when nothing is left. */
@component('TeamTowerServerRewardEntry')
export class TeamTowerServerRewardEntry extends TeamTowerServerRewardEntryH {
  override regView(): void {
    this.regViewFun(TeamTowerModule.ins, TeamTowerMsg.CHANGE, this.draw);
  }

  override onShow(): void {
    this.addClick(this, () => TeamTowerServerRewardWin.openUI());
    this.draw();
  }

  private draw(): void {
    const model = TeamTowerModule.ins;
    const { difficult } = model.activityInfo;
    const { due, rows } = model.serverRewards(difficult);
    const row = due[0] ?? rows.find(({ level }) => level > model.serverPassed(difficult));
    this.visible = !!row;
    if (!row) return;
    this.titleTF.text = due.length > 0 ? '可领取' : `全服奖励(${row.level}层)`;
    this.rewardStrip.hasTips = false;
    this.rewardStrip.array = row.serviceRewards?.list;
  }
}
