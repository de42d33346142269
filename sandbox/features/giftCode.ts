import type { GiftCodeCommands } from '#features/giftCode/records';
import { GiftCodeModuleIdx as Idx } from '#net/protocol/GiftCodeModuleIdx';
import { feature, refuse } from '../game/feature';

/** The notices tell this code. */
export const WELCOME_CODE = 'JIANGHU666';
const GIFTS: Readonly<Record<string, string>> = { [WELCOME_CODE]: '0_1_100,0_0_20000,2_1001_10' };

export default feature<{ redeemed: string[] }, GiftCodeCommands>({
  module: Idx.MODULE,
  state: () => ({ redeemed: [] }),
  answers: {
    [Idx.REDEEM]({ redeemed }, { code }, player) {
      const name = code.toUpperCase();
      const gift = GIFTS[name] ?? refuse('没有这个兑换码');
      if (redeemed.includes(name)) refuse('此兑换码已经用过');
      redeemed.push(name);
      return player.give(gift);
    },
  },
});
