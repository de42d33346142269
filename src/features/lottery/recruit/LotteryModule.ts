import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { LotteryModuleIdx } from '#net/protocol/LotteryModuleIdx';
import { LotteryConfigLO } from '#tables/lottery/LotteryConfigLO';
import { LotteryWishTargetConfigLO } from '#tables/lottery/LotteryWishTargetConfigLO';
import { LotteryMsg } from './LotteryMsg';
import { LotteryType } from './LotteryType';
import { HeroLotteryMgr } from './pools/HeroLotteryMgr';
import { HeroPermanentLotteryMgr } from './pools/HeroPermanentLotteryMgr';
import { LotteryPool } from './pools/LotteryPool';
import { MartialArtsCampTypeLotteryMgr } from './pools/MartialArtsCampTypeLotteryMgr';
import { PetLotteryMgr } from './pools/PetLotteryMgr';
import { WishLotteryMgr } from './pools/WishLotteryMgr';
import { ZhaoshiLotteryMgr } from './pools/ZhaoshiLotteryMgr';
import type { DrawRow, LotteryInfo, LotteryRecord, LotteryResult } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    LotteryModule: LotteryModule;
  }
}

const skipKey = (type: string) => `${type}_01112`;

/** What the player has drawn from every pool, with points, wishes and today's free draws. */
@MVCRegister('LotteryModule')
export class LotteryModule extends BaseModule {
  declare static readonly ins: LotteryModule;
  static override readonly moduleId = LotteryModuleIdx.MODULE;

  private info: LotteryInfo = {};
  private readonly pools = new Map<string, LotteryPool>();

  override onInit(info?: LotteryInfo): void {
    this.info = info ?? {};
  }

  override onEnterGame(): void {
    const managers = [
      HeroLotteryMgr,
      ZhaoshiLotteryMgr,
      PetLotteryMgr,
      HeroPermanentLotteryMgr,
      MartialArtsCampTypeLotteryMgr,
      WishLotteryMgr,
    ];
    for (const { ins } of managers) ins.initLottery();
    // A pool that has stayed open through a reconnection may have been drawn from.
    this.updateModel(LotteryMsg.LOTTERY_UPDATE);
  }

  override onZeroHour(): void {
    if (!this.info.lotteryDailyTimes) return;
    this.info.lotteryDailyTimes = {};
    this.updateModel(LotteryMsg.LOTTERY_FREE_AMOUNT);
  }

  /** A type without rows has a pool too, with nothing to draw. */
  pool(type: string): LotteryPool {
    let pool = this.pools.get(type);
    if (!pool) {
      pool = new LotteryPool(type, LotteryConfigLO.getMulti(['type'], [type]));
      this.pools.set(type, pool);
    }
    return pool;
  }

  getLotteryVo(type: string): LotteryRecord | undefined {
    return this.info.records?.[type];
  }

  getScore(scoreType: string): number {
    return this.info.scoreMap?.[scoreType] ?? 0;
  }

  getWish(activityId: number): number | undefined {
    return this.info.wishMap?.[activityId];
  }

  getWishDrawCnt(activityId: number): number {
    return this.info.wishDrawCntMap?.[activityId] ?? 0;
  }

  lotteryTimes(freeRowId: number): number {
    return Math.max(0, this.info.lotteryDailyTimes?.[freeRowId] ?? 0);
  }

  // The switch that skips the animation, one for each type

  isAniJump(type: string): boolean {
    return !!ClientDataModule.ins.getValue(skipKey(type));
  }

  checkJumpAniIsOpen(type: string, showTips = false): boolean {
    const { firstLo } = this.pool(type);
    return !!firstLo && ConditionMgr.checkCondition(firstLo.jumpConditionId, showTips);
  }

  changeAniState(type: string): void {
    ClientDataModule.ins.setValue(skipKey(type), !this.isAniJump(type) && this.checkJumpAniIsOpen(type, true));
    this.updateModel(LotteryMsg.LOTTERY_UPDATE);
  }

  // Replies

  updateInitData(info: LotteryInfo): void {
    this.info = info;
    HeroLotteryMgr.ins.initLottery();
    this.updateModel(LotteryMsg.LOTTERY_UPDATE);
  }

  updateLottery(row: DrawRow, result: LotteryResult): void {
    const { info } = this;
    if (!row.costs) {
      info.lotteryDailyTimes = { ...info.lotteryDailyTimes, [row.id]: this.lotteryTimes(row.id) + row.actions };
    }
    this.updateScore(row.scoreType, result.score);
    info.records = { ...info.records, [row.type]: result.record };
    info.wishDrawCntMap = result.wishDrawCntMap;
    if (row.type === LotteryType.ZHAO_SHI) ZhaoshiLotteryMgr.ins.updateLottery(row);
    if (row.type === LotteryType.PET_LOTTERY) PetLotteryMgr.ins.updateLottery(row);
    this.updateModel(LotteryMsg.LOTTERY_UPDATE);
  }

  updateScore(scoreType: string, score: number): void {
    if (this.info.scoreMap?.[scoreType] === score) return;
    this.info.scoreMap = { ...this.info.scoreMap, [scoreType]: score };
    this.updateModel(LotteryMsg.LOTTERY_UPDATE);
  }

  updateWish(targetId: number, isCancelled: boolean): void {
    const target = LotteryWishTargetConfigLO.get(targetId);
    if (!target) return;
    this.info.wishMap ??= {};
    if (isCancelled) delete this.info.wishMap[target.parameter];
    else this.info.wishMap[target.parameter] = targetId;
    this.updateModel(LotteryMsg.LOTTERY_UPDATE);
  }
}
