import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import type { TableRow } from '#tables/core/TableRow';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';
import { ConditionMgr } from '../condition/ConditionMgr';

type RoleRow = TableRow<typeof PlayerRoleConfigLO>;

/** The part of the player's model that unlocking needs. */
interface RoleOwner {
  readonly hadRoles: readonly number[];
  onUnlockRole(roleId: number, showWindow?: boolean): void;
}

/** Gives the player each figure whose condition is met. Figures with a price are bought instead. */
@SingletonM
export class RoleUnlockMgr extends Listener {
  declare static readonly ins: RoleUnlockMgr;

  private owner!: RoleOwner;

  init(owner: RoleOwner): void {
    this.owner = owner;
    const rows = PlayerRoleConfigLO.getAll();
    // Removes the subscriptions of the last login.
    for (const { unlockConditionId } of rows) ConditionMgr.unRegViewConId(unlockConditionId, this);
    for (const row of rows) this.check(row);
  }

  private check(row: RoleRow): void {
    if (this.owner.hadRoles.includes(row.id)) return;
    if (row.unlockConditionId) {
      if (ConditionMgr.checkCondition(row.unlockConditionId)) this.unlock(row);
      else this.watch(row);
    } else if (!row.costItems) {
      this.unlock(row);
    }
  }

  private unlock(row: RoleRow): void {
    this.owner.onUnlockRole(row.id, false);
  }

  private watch(row: RoleRow): void {
    ConditionMgr.regViewFunByConId(row.unlockConditionId, this, () => this.check(row));
  }
}
