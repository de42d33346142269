import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { IntegralModuleIdx } from '#net/protocol/IntegralModuleIdx';
import { OwnedLooks } from '../OwnedLooks';
import type { RewardRecord } from '../reward/RewardRecord';
import { RewardType } from '../reward/RewardType';
import { IntegralMsg } from './IntegralMsg';

declare module '#framework/modules/Modules' {
  interface Modules {
    IntegralModule: IntegralModule;
  }
}

type Points = Record<number, number>;

interface IntegralInfo {
  integerInfo?: Points;
  dailyIncrease?: Points;
  /** Points gained in this season, which spending doesn't lower. */
  seasonObtain?: Points;
}

/** Points of events and seasons, by the id of their kind. */
@MVCRegister('IntegralModule')
export class IntegralModule extends BaseModule {
  declare static readonly ins: IntegralModule;
  static override readonly moduleId = IntegralModuleIdx.MODULE;

  private record: IntegralInfo = {};

  private get info(): IntegralInfo {
    OwnedLooks.ins.count++;
    return this.record;
  }

  /** For a player without points the server may leave out every list. */
  override onInit(info?: IntegralInfo): void {
    this.record = info ?? {};
    this.record.integerInfo ??= {};
  }

  writeReward({ type, code, amount }: RewardRecord): void {
    if (type === RewardType.INTEGRAL.name) this.changeAmount(code, amount);
  }

  writeCost({ type, code, amount }: RewardRecord): void {
    if (type === RewardType.INTEGRAL.name) this.changeAmount(code, -amount);
  }

  changeAmount(code: number, difference: number): void {
    const { info } = this;
    if (!info.integerInfo) return;
    info.integerInfo[code] = this.getAmount(code) + difference;
    if (difference > 0) {
      info.seasonObtain ??= {};
      info.seasonObtain[code] = this.getHistoryAmount(code) + difference;
    }
    this.updateModel(IntegralMsg.INTEGER_CHANGE);
  }

  getAmount(code: number): number {
    return this.info.integerInfo?.[code] ?? 0;
  }

  integerInfo(code: number): number {
    return this.getAmount(code);
  }

  /** All points gained in this season. */
  getHistoryAmount(code: number): number {
    return this.info.seasonObtain?.[code] ?? 0;
  }

  dailyIncrease(code: number): number | undefined {
    return this.info.dailyIncrease?.[code];
  }

  clearSeasonObatain(code: number): void {
    if (this.info.seasonObtain) this.info.seasonObtain[code] = 0;
  }
}
