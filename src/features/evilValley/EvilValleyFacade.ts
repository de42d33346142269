import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { EvilValleyModuleIdx as Idx } from '#net/protocol/EvilValleyModuleIdx';
import type { EvilValleyCommands } from './records';

/** The requests of the evil valley. */
export class EvilValleyFacade extends BaseNetModule<EvilValleyCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly drawLock = new RequestLock();

  readonly netAttack = this.command(Idx.ATTACK, ['blockId'], new BattleLock(BattleType.EVIL_VALLEY.name));
  readonly netSweep = this.command(Idx.SWEEP, ['blockId'], new RequestLock());
  readonly netDrawPersonAchievement = this.command(Idx.DRAW_PERSON_ACHIEVEMENT, ['achievementIds'], this.drawLock);
  readonly netDrawServerAchievement = this.command(Idx.DRAW_SERVICE_ACHIEVEMENT, ['achievementIds'], this.drawLock);
  readonly netGetLineupInfo = this.command(Idx.GET_LINEUP_INFO, ['blockId']);
  readonly netGetGlobalInfo = this.command(Idx.GET_GLOBAL_INFO);
}
