import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { GuardModuleIdx as Idx } from '#net/protocol/GuardModuleIdx';
import type { GuardCommands } from './records';

/** The requests of the convoys. */
export class GuardFacade extends BaseNetModule<GuardCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** One lock for all that is paid or claimed: a purchase changes what the next one may buy. */
  protected readonly payLock = new RequestLock();
  private readonly fightLock = new BattleLock(BattleType.GUARD.name);

  readonly netGetGuardModuleInfo = this.question(Idx.GET_MODULE_INFO);
  readonly netRefresh = this.command(Idx.REFRESH, [], this.payLock);
  readonly netStartConvoy = this.command(Idx.START_CONVOY, [], this.payLock);
  readonly netBuyBodyguard = this.command(Idx.BUY_BODYGUARD, ['bodyguardId'], this.payLock);
  readonly netBuyInsurance = this.command(Idx.BUY_INSURANCE, ['insuranceId', 'goodsId'], this.payLock);
  readonly netPlayerGuard = this.command(Idx.START_GUARD, ['goodsId'], this.payLock);
  readonly netSummonGuard = this.command(Idx.SUMMON_GUARD, [], this.payLock);
  readonly netViewGoodsInfo = this.command(Idx.VIEW_GOODS_INFO, ['goodsId']);
  readonly netRobConvoy = this.command(Idx.ROB_CONVOY, ['goodsId', 'bobyguardId'], this.fightLock);
  readonly netSmashCar = this.command(Idx.SMASH_CAR, ['goodsId'], this.fightLock);
  readonly netGetAllGuardInfo = this.command(Idx.GET_ALL_GUARD_INFO);
  readonly netDrawGuardReward = this.command(Idx.DRAW_GUARD_REWARD, ['goodsIds'], this.payLock);
  readonly netViewGoodsRecord = this.command(Idx.VIEW_GOODS_RECORD, ['goodsId']);
  readonly netViewSelfRecord = this.command(Idx.VIEW_SELF_RECORD);
  readonly netViewCorpsGuardRecord = this.question(Idx.VIEW_CORPS_GUARD_RECORD);
  readonly netDrawPlayerAchieveReward = this.command(Idx.DRAW_PLAYER_ACHIEVE_REWARD, ['configIds'], this.payLock);
  readonly netDrawCorpsAchieveReward = this.command(Idx.DRAW_CORPS_ACHIEVE_REWARD, ['configIds'], this.payLock);
}
