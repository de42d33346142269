import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { rowClass, rowOf } from '#tables/core/RowClasses';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';
import './RoleSkinConfig';

declare module '#tables/core/RowClasses' {
  interface RowClasses {
    PlayerRoleConfigLO: PlayerRoleConfig;
  }
}

/** A figure that the player can have. */
@rowClass('PlayerRoleConfigLO')
export class PlayerRoleConfig extends rowOf(PlayerRoleConfigLO) {
  /** The look of the figure. */
  get roleLo() {
    return RoleSkinLO.get(this.model);
  }
}
