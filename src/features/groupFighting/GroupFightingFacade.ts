import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { GroupFightingModuleIdx as Idx } from '#net/protocol/GroupFightingModuleIdx';
import type { GroupFightingCommands } from './records';

/** The requests of group fighting. */
export class GroupFightingFacade extends BaseNetModule<GroupFightingCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** The search leads into a battle by itself: none begins while one is on its way. */
  readonly battleLock = new BattleLock(BattleType.GROUP_FIGHTING.name);

  readonly netInfo = this.question(Idx.INFO, [], new RequestLock());
  readonly netEnter = this.command(Idx.ENTER);
  readonly netRefresh = this.command(Idx.REFRESH, [], this.battleLock);
  readonly netAttack = this.command(Idx.ATTACK, [], this.battleLock);
  readonly netGetBattleResult = this.command(Idx.GET_BATTLE_RESULT);
  readonly netDrawStateReward = this.command(Idx.DRAW_STATE_REWARD, ['stages'], new RequestLock());
  readonly netDrawDailyReward = this.command(Idx.DRAW_DAILY_REWARD, ['wins', 'attacks'], new RequestLock());
  readonly netWorshipTop = this.question(Idx.WORSHIP_TOP);
  readonly netWorship = this.command(Idx.WORSHIP, ['targetId'], new RequestLock());
  readonly netStageChange = this.command(Idx.STAGE_CHANGE);
}
