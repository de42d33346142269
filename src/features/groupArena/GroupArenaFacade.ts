import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { GroupArenaModuleIdx as Idx } from '#net/protocol/GroupArenaModuleIdx';
import type { GroupArenaCommands } from './records';

/** The requests of the group arena. */
export class GroupArenaFacade extends BaseNetModule<GroupArenaCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** New opponents must not come while one of the old is attacked. */
  protected readonly battleLock = new BattleLock(BattleType.GROUP_ARENA.name);

  readonly netGetInfo = this.question(Idx.GET_INFO);
  readonly netMatchOpponents = this.command(Idx.MATCH_OPPONENTS, [], this.battleLock);
  readonly netChallenge = this.command(Idx.CHALLENGE, ['opponentId'], this.battleLock);
  readonly netGetRecords = this.command(Idx.GET_RECORDS, [], new RequestLock());
  readonly netDrawTaskReward = this.command(Idx.DRAW_TASK_REWARD, ['configId'], new RequestLock());
  readonly netWorship = this.command(Idx.WORSHIP, [], new RequestLock());
}
