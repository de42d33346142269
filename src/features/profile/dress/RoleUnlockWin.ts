import { SpineBattleRoleAnimation } from '#battle/view/figure/SpineBattleRoleAnimation';
import { component } from '#engine/scene/ClassRegistry';
import { PlayerRoleConfig } from '#model/player/PlayerRoleConfig';
import { RoleSkinConfig } from '#model/player/RoleSkinConfig';
import { RoleUnlockWinH } from './RoleUnlockWin.h';

declare module '#model/openView' {
  interface Views {
    RoleUnlockWin: typeof RoleUnlockWin;
  }
}

/** Presents a figure that has just become the player's. */
@component('RoleUnlockWin')
export class RoleUnlockWin extends RoleUnlockWinH {
  private readonly figure = new SpineBattleRoleAnimation();

  override onInit(): void {
    this.figure.setToParent(this.roleBox);
  }

  override onShow(): void {
    this.addClick(this.sureBtn, this.closeSelf);
  }

  override onRefresh(roleId: number): void {
    const role = PlayerRoleConfig.get(roleId);
    RoleSkinConfig.showModel({ roleId }, this.figure);
    this.nameTF.text = role?.name ?? '';
    this.descTF.text = role?.activeDesc ?? '';
  }
}
