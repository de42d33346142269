import type { Id } from '#framework/requests/Commands';
import type { TableRow } from '#tables/core/TableRow';
import type { MysticGiftConfigLO } from '#tables/gifts/MysticGiftConfigLO';
import { ChargeGoodsLO } from '#tables/shop/ChargeGoodsLO';
import type { MysticGiftInfo } from './records';

export type PackRow = TableRow<typeof MysticGiftConfigLO>;

/** One pack that is on offer. */
export class MysticGiftVo {
  readonly onlyId: Id;
  readonly endTime: number;

  constructor(
    info: MysticGiftInfo,
    readonly config: PackRow,
  ) {
    this.onlyId = info.id;
    this.endTime = info.endTime;
  }

  /** The price in fen: hundredths of a yuan. */
  get chargeMoney(): number {
    return ChargeGoodsLO.get(this.config.chargeGoodsId)?.price ?? 0;
  }

  /** Whether it follows another pack in a chain. */
  get isNest(): boolean {
    return !!this.config.lastGfitId;
  }
}
