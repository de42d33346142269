import { App } from '#framework/App';
import { PlayerRoleConfig } from '#model/player/PlayerRoleConfig';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { viewPlayer } from '../ranked';
import type { RankedPlayer } from '../records';
import { PODIUM_TOP, PodiumPlace, VACANT } from './PodiumPlace';

const PodiumFigureH = bind(PodiumPlace, {
  uiRole: view(() => RoleSpineAni, { x: 0, y: PODIUM_TOP - 4, scale: 0.85 }),
});

/** A step of a podium with a player's figure; a tap shows more of them. */
export class PodiumFigure extends PodiumFigureH {
  /** What stands there while the place is free. */
  vacant = VACANT;
  private player: Partial<RankedPlayer> | null | undefined;
  /** A role without a figure. The player is told once, however often the place is drawn. */
  private missingRole: number | undefined;

  override onShow(): void {
    this.addClick(this, () => viewPlayer(this.player?.id), true);
  }

  override onHide(): void {
    this.player = undefined;
  }

  protected showPlayer(player: Partial<RankedPlayer> | null | undefined, valueText: string): void {
    this.player = player;
    this.nameTF.text = player?.name ?? this.vacant;
    this.valueTF.text = player ? valueText : '';
    this.showRole(player?.roleId);
  }

  private showRole(roleId: number | undefined): void {
    const look = roleId === undefined ? undefined : PlayerRoleConfig.get(roleId)?.roleLo;
    const missing = look?.URL ? undefined : roleId;
    if (missing !== undefined && missing !== this.missingRole) App.tips.toast(`角色皮肤不存在：${missing}`);
    this.missingRole = missing;
    this.uiRole.standAs(look);
  }
}
