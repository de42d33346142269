import type { RewardRecord } from '#model/reward/RewardRecord';
import type { GiftCodeModuleIdx as Idx } from '#net/protocol/GiftCodeModuleIdx';

export interface GiftCodeCommands {
  [Idx.REDEEM](args: { code: string }): RewardRecord[];
}
