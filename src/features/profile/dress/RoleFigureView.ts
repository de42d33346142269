import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { PlayerDressType } from '#model/player/PlayerDressType';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { PlayerNetCmd } from '#model/player/PlayerNetCmd';
import { PlayerRoleConfig } from '#model/player/PlayerRoleConfig';
import { bonusText } from './dressKinds';
import { RoleCharmWin } from './RoleCharmWin';
import { RoleFigureViewH } from './RoleFigureView.h';

/** The figures that the player can be: bought here, and worn. */
@component('RoleFigureView')
export class RoleFigureView extends RoleFigureViewH {
  private selectLO: PlayerRoleConfig | undefined;

  override onInit(): void {
    this.roleList.renderHandler = (item) => item.show(item.dataSource === this.selectLO);
    this.roleList.selectHandler = (index) => this.select(this.roleList.getItem(index));
    this.addClick(this.wearBtn, () => this.selectLO && wear(this.selectLO));
    this.addClick(this.activeBtn, () => this.selectLO && activate(this.selectLO));
    this.addClick(this.glamBtn, () => RoleCharmWin.openUI());
  }

  override regView(): void {
    this.regViewFun(PlayerModule.ins, PlayerMsg.PLAYER_FIGURE_CHANGE, () => this.select(this.selectLO));
  }

  onUpdate(): void {
    this.select(PlayerRoleConfig.getAll()[0]);
    this.roleList.scrollTo(0);
  }

  private select(role: PlayerRoleConfig | undefined): void {
    this.selectLO = role;
    this.roleList.array = PlayerRoleConfig.getAll();
    if (!role) return;
    this.model.showRole(role.id);
    this.nameTF.text = role.name;
    this.limitShowBox.visible = role.isLimit;
    this.descHTML.text = role.activeDesc || '无效果';
    this.bonusTF.text = role.fixedValues ? `拥有：${bonusText(role.fixedValues)}` : '';
    this.wornBonusTF.text = role.wearFixedValues ? `穿戴：${bonusText(role.wearFixedValues)}` : '';
    this.wearBtn.visible = isOwned(role);
    const isWorn = PlayerModule.ins.usingRoleImage(role.id);
    this.wearBtn.text = isWorn ? '已穿戴' : '穿戴';
    this.wearBtn.gray = isWorn;
    this.activeBtn.visible = !isOwned(role);
    this.costBox.visible = !isOwned(role) && !!role.costItems;
    if (role.costItems) this.costBox.setCost(role.costItems);
  }
}

function isOwned({ id }: PlayerRoleConfig): boolean {
  return PlayerModule.ins.hasRole(id, PlayerDressType.ROLE);
}

function wear(role: PlayerRoleConfig): void {
  if (PlayerModule.ins.usingRoleImage(role.id)) App.tips.toast('已经在使用中~');
  else if (isOwned(role)) PlayerNetCmd.ins.changeRole(role.id);
  else App.tips.toast('尚未激活');
}

function activate(role: PlayerRoleConfig): void {
  if (isOwned(role)) App.tips.toast('已经激活');
  else if (role.costItems?.isEnough(true) ?? true) PlayerNetCmd.ins.unlockRole(role.id);
}
