import { DartsConfigValueLO } from '#tables/darts/DartsConfigValueLO';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';

/** One price option of the draw: `times` draws for `costAmount` times the draw item. */
export class DartsLotteryCost {
  constructor(
    readonly times: number,
    readonly costAmount: number,
  ) {}

  get oneCost() {
    return DartsConfigValueLO.LOTTERY_COSTS;
  }

  /** Sells the draw item. */
  get goodSetting() {
    return GoodsSettingLO.get(DartsConfigValueLO.GOODSID);
  }

  get neededItems(): number {
    return (this.oneCost?.amount ?? 0) * this.costAmount;
  }

  get ownedItems(): number {
    return this.oneCost?.parser?.getTotalNum() ?? 0;
  }

  IsEnough(showTips = false): boolean {
    return this.oneCost?.isEnough(showTips, this.costAmount) ?? true;
  }
}
