import { component } from '#engine/scene/ClassRegistry';
import { RoleModelTable } from '#ui/role/RoleModelTable';
import { SpineComponent } from '#ui/spine/SpineComponent';
import { PlayerRoleConfig } from '../PlayerRoleConfig';

const WITH_SABRE: Readonly<Record<string, string>> = { idle: 'idle_dao', run: 'run_dao' };
const PRESENTING: Readonly<Record<number, string>> = { 1301: 'idle_jian2', 1302: 'idle_kongshou2' };

/** A role outside a battle. If its skeleton can stand and run only with a weapon, it has the sabre. */
@component('RoleSpineAni')
export class RoleSpineAni extends SpineComponent {
  /** Shows the figure of a row of `PlayerRoleConfigLO`; nothing when there is no such row. */
  showRole(roleId: number): void {
    this.standAs(PlayerRoleConfig.get(roleId)?.roleLo);
  }

  /** Shows any look; nothing without one. */
  standAs(look: { readonly URL: string } | undefined): void {
    const url = look?.URL;
    this.visible = !!url;
    if (!url || url === this.spineUrl) return;
    this.initComp();
    void this.initByUrl(url);
    this.playAni('idle', true);
  }

  override playAni(name: string, loop = false, start = 0): void {
    super.playAni((this.lacks(name) && WITH_SABRE[name]) || name, loop, start);
  }

  /** If the figure can stand only with a weapon, it presents the one of that role. */
  playStandAni(roleId: number, name: string, loop = false): void {
    super.playAni(name === 'idle' && this.lacks(name) ? (PRESENTING[roleId] ?? 'idle_dao2') : name, loop);
  }

  private lacks(name: string): boolean {
    return this.isReady && RoleModelTable.hasRole(this.spineUrl) && !this.checkHasAnim(name);
  }
}
