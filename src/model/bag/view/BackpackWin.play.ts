import { expect, test } from 'vitest';
import { game } from '#test/driver/GameDriver';
import { RewardCell } from '../../cell/RewardCell';
import { BagModule } from '../BagModule';
import { BackpackWin } from './BackpackWin';

test('the bag opens on the tab that was asked for, and makes all that can be made', async () => {
  await game.login({ stages: ['veteran'] });
  BackpackWin.openUI([['FRAGMENT_BACKPACK']]);
  await game.untilSeen('BackpackFragmentView');
  game.ms(400);
  game.tap('composeAllBtn');
  await game.untilSeen('BackpackBatchUseWin');
  game.ms(400);
  // The player has 95 pieces, and each sword takes 30.
  const shown = game.node('BackpackBatchUseWin/itemList').getComponentInChildren(RewardCell);
  expect(shown?.amountTF.text).toBe('90');
  game.tap('BackpackBatchUseWin/useBtn');
  await game.until(() => BagModule.ins.getItemNumByBaseID(1202) === 3, 'three swords');
  await game.untilGone('BackpackBatchUseWin');
  expect([1201, 1211, 1212].map((id) => BagModule.ins.getItemNumByBaseID(id))).toEqual([5, 14, 12]);

  BackpackWin.openUI('MNEMONIC_BACKPACK');
  await game.untilSeen('BackpackMnemonicView');
});
