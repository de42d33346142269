import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { Timer } from '#framework/core/Timer';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { SynthesisConfigLO } from '#tables/item/SynthesisConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { useTables } from '#test/useTables';
import '../reward/parsers';
import { RewardModel } from '../reward/RewardModel';
import { BagModule } from './BagModule';
import { BagMsg } from './BagMsg';
import { ItemNetCmd } from './ItemNetCmd';

const stack = (id: number, baseId: number, amount: number) => ({ id, baseId, amount, content: null, timeLine: -1 });
const item = (contents: object) => ({ type: 'ITEM', code: 7, amount: 1, contents, mail: false });

beforeEach(() => {
  useTables(
    rows(ItemConfigLO, [
      { id: 7, itemType: 'CHIP', useType: '' },
      { id: 8, itemType: 'BOX', useType: 'BOX' },
    ]),
    rows(SynthesisConfigLO, [{ id: 1, synthesisCostCode: 7, costItems: [{ type: 2, code: 7, amount: 30 }] }]),
    rows(UiSettingLO, [{ id: 'ITEM_BACKPACK' }, { id: 'FRAGMENT_BACKPACK', linkRedPointID: 'CHIPS' }]),
  );
});

test('the amounts in rewards and costs are new totals', () => {
  const { ins } = BagModule;
  const changes = vi.fn();
  ins.on(BagMsg.PACK_CHANGE, null, changes);
  RewardModel.ins.inPack(item([stack(1, 7, 20), stack(2, 7, 5), stack(3, 99, 1)]));
  expect([ins.getItemNumByBaseID(7), ins.itemsMap.length, ins.isHistoryObtain(7)]).toEqual([20, 2, true]);
  RewardModel.ins.outPack(item(stack(1, 7, 0)));
  RewardModel.ins.outPack(item(stack(4, 8, 3)));
  expect([ins.getItemNumByBaseID(7), ins.getItemNumByBaseID(8)]).toEqual([5, 3]);
  Timer.gSysTimer.step(16);
  expect(changes).toHaveBeenCalledOnce();
  // The new login data leaves out items that have gone.
  ins.onInit({ itemVos: [{ ...stack(4, 8, 2), owner: 1 }] });
  expect([ins.getItemNumByBaseID(7), ins.getItemNumByBaseID(8)]).toEqual([0, 2]);
});

test('the red points show that a chest can be opened, or fragments composed', () => {
  const isLit = (key: string) => RedPointMgr.ins.getRedPointVod(key).state;
  BagModule.ins.onInit({ itemVos: [{ ...stack(1, 7, 29), owner: 1 }] });
  Timer.gSysTimer.step(16);
  expect([isLit('ITEM_BACKPACK'), isLit('CHIPS')]).toEqual([false, false]);
  RewardModel.ins.inPack(item([stack(1, 7, 30), stack(2, 8, 1)]));
  Timer.gSysTimer.step(16);
  expect([isLit('ITEM_BACKPACK'), isLit('CHIPS')]).toEqual([true, true]);
});

test('nothing is sent when the player has chosen nothing from a chest', () => {
  const send = vi.fn();
  App.net = { send };
  ItemNetCmd.ins.boxChoiceReward(1, { 5: 0 });
  ItemNetCmd.ins.boxChoiceReward(1, { 5: 0, 6: 2 });
  expect(send).toHaveBeenCalledOnce();
  expect(send.mock.calls[0]?.[2]).toEqual({ itemId: 1, choice: { 6: 2 } });
});
