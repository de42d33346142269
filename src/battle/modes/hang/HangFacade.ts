import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { HangModuleIdx as Idx } from '#net/protocol/HangModuleIdx';
import type { HangCommands } from './records';

/** The requests of the main line and its idle battle. */
export class HangFacade extends BaseNetModule<HangCommands> {
  static override readonly moduleId = Idx.MODULE;

  private readonly sweepLock = new RequestLock();

  readonly netAttack = this.command(Idx.COOMAND_ATTACK_BOSS, [], new RequestLock());
  readonly netKillIdleMonster = this.command(Idx.KILL_IDLE_MONSTER, ['checkParam']);
  readonly netDrawSweepReward = this.command(Idx.DRAW_SWEEP_REWARD, [], this.sweepLock);
  readonly netBuySweepTimes = this.command(Idx.BUY_SWEEP_TIMES, ['times'], this.sweepLock);
  readonly netGetSweepReward = this.command(Idx.GET_SWEEP_REWARD);
  readonly netViewAvgOfflineIdleReward = this.command(Idx.VIEW_AVG_OFFLINE_IDLE_REWARD);
  readonly netDrawOfflineIdleReward = this.command(Idx.DRAW_OFFLINE_IDLE_REWARD, [], new RequestLock());
  readonly netDrawItemIdleReward = this.command(Idx.DRAW_ITEM_IDLE_REWARD, ['itemId', 'amount'], new RequestLock());
  readonly netDrawChapter = this.command(Idx.COMMAND_DRAW_CHAPTER, ['blockId'], new RequestLock());
  readonly netGetInfo = this.command(Idx.COMMAND_GET_INFO);
  readonly netSwitchChapter = this.command(Idx.SWITCH_CHAPTER, ['chapter']);
  readonly netDrawAdAdIdleReward = this.command(Idx.DRAW_AD_IDLE_REWARD, [], new RequestLock());
  readonly netIdle = this.command(Idx.IDLE);
}
