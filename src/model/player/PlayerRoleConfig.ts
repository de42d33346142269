import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { rowClass, rowOf } from '#tables/core/RowClasses';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';
import './RoleSkinConfig';

declare module '#tables/core/RowClasses' {
  interface RowClasses {
    PlayerRoleConfigLO: PlayerRoleConfig;
  }
}

/** A figure that the player can be. */
@rowClass('PlayerRoleConfigLO')
export class PlayerRoleConfig extends rowOf(PlayerRoleConfigLO) {
  /** How it looks. */
  get roleLo() {
    return RoleSkinLO.get(this.model);
  }
}
