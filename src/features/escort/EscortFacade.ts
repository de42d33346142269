import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { EscortModuleIdx as Idx } from '#net/protocol/EscortModuleIdx';
import type { EscortCommands } from './records';

/** The requests of the escort. */
export class EscortFacade extends BaseNetModule<EscortCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** One lock for all that is paid or claimed: each of these changes what the others may do. */
  protected readonly cartLock = new RequestLock();
  private readonly fightLock = new BattleLock(BattleType.ESCORT.name);

  readonly netGetInfo = this.question(Idx.COMMAND_GETINFO);
  readonly netGetCarInfo = this.command(Idx.COMMAND_CAR_INFO);
  readonly netGetOtherCarInfo = this.command(Idx.COMMAND_OTHER_CAR_INFO, ['target']);
  readonly netEscort = this.command(Idx.COMMAND_ESCORT, [], this.cartLock);
  readonly netLevelupQuality = this.command(Idx.COMMAND_LEVELUPQUALITY, [], this.cartLock);
  readonly netOneKeyOrange = this.command(Idx.COMMAND_ONE_KEY_ORANGE, [], this.cartLock);
  readonly netDrawReward = this.command(Idx.COMMAND_DRAW_REWARD, ['speed'], this.cartLock);
  readonly netRob = this.command(Idx.COMMAND_ROB, ['target'], this.fightLock);
  readonly netRevenge = this.command(Idx.COMMAND_REVENGE, ['reportId'], this.fightLock);
  readonly netViewEvent = this.command(Idx.VIEW_EVENT);
}
