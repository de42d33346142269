import { BaseNetModule } from '#framework/BaseNetModule';
import { RequestLock } from '#framework/RequestLock';
import { HangModuleIdx as Idx } from '#net/protocol/HangModuleIdx';
import type { HangCommands } from './records';

/** The requests of the main line and its idle battle. */
export class HangFacade extends BaseNetModule<HangCommands> {
  static override readonly moduleId = Idx.MODULE;

  private readonly sweepLock = new RequestLock();

  readonly netAttack = this.commandWithReply(Idx.COOMAND_ATTACK_BOSS, [], new RequestLock());
  readonly netKillIdleMonster = this.commandWithReply(Idx.KILL_IDLE_MONSTER, ['checkParam']);
  readonly netDrawSweepReward = this.commandWithReply(Idx.DRAW_SWEEP_REWARD, [], this.sweepLock);
  readonly netBuySweepTimes = this.commandWithReply(Idx.BUY_SWEEP_TIMES, ['times'], this.sweepLock);
  readonly netGetSweepReward = this.commandWithReply(Idx.GET_SWEEP_REWARD);
  readonly netViewAvgOfflineIdleReward = this.commandWithReply(Idx.VIEW_AVG_OFFLINE_IDLE_REWARD);
  readonly netDrawOfflineIdleReward = this.commandWithReply(Idx.DRAW_OFFLINE_IDLE_REWARD, [], new RequestLock());
  readonly netDrawItemIdleReward = this.commandWithReply(
    Idx.DRAW_ITEM_IDLE_REWARD,
    ['itemId', 'amount'],
    new RequestLock(),
  );
  readonly netDrawChapter = this.commandWithReply(Idx.COMMAND_DRAW_CHAPTER, ['blockId'], new RequestLock());
  readonly netGetInfo = this.commandWithReply(Idx.COMMAND_GET_INFO);
  readonly netSwitchChapter = this.commandWithReply(Idx.SWITCH_CHAPTER, ['chapter']);
  readonly netDrawAdAdIdleReward = this.commandWithReply(Idx.DRAW_AD_IDLE_REWARD, [], new RequestLock());
  readonly netIdle = this.commandWithReply(Idx.IDLE);
}
