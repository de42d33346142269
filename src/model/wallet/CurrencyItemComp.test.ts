import { expect, test } from 'vitest';
import { Director } from '#engine/scene/Director';
import { Timer } from '#framework/core/Timer';
import { useSampleTables } from '#test/useTables';
import { createView } from '#ui/layout/bind';
import '../reward/parsers';
import { CostItemComp } from '../cell/CostItemComp';
import { RewardModel } from '../reward/RewardModel';
import type { RewardRecord } from '../reward/RewardRecord';
import { CurrencyItemComp } from './CurrencyItemComp';
import { CurrencyMgr } from './CurrencyMgr';
import { IntegralModule } from './IntegralModule';

test('a box follows what the player has, until it gets a value of its own', async () => {
  await useSampleTables();
  CurrencyMgr.ins.onInit({ currencyMap: { COPPER: 100 } });
  const box = createView(CurrencyItemComp);
  Director.ins.root.addChildLast(box);
  box.setCurrency('0_0_true');
  expect([box.amountTF.text, box.addBtn.visible]).toEqual(['100', true]);
  box.setCurrency({ type: 'CURRENCY', code: 0 });
  expect(box.addBtn.visible).toBe(false);
  const record = { type: 'CURRENCY', code: 0, amount: 12345 };
  CurrencyMgr.ins.writeReward(record);
  Timer.gSysTimer.step(16);
  expect(box.amountTF.text).toBe('1.2万');

  const price = createView(CostItemComp).setCost('0_0_20000');
  expect([price.label.text, price.totalLabel.text, price.label.fontColor]).toEqual(['1.2万', '/2万', price.colors[1]]);
  const nearly = createView(CostItemComp).setCost('0_0_12900');
  expect([nearly.label.text, nearly.totalLabel.text]).toEqual(['12445', '/12900']);
  Director.ins.root.addChildLast(price);
  // The code of copper is 0, which a server may leave out.
  RewardModel.ins.inPack({ type: 'CURRENCY', amount: 30_000 } as RewardRecord);
  Timer.gSysTimer.step(16);
  expect([price.label.text, price.label.fontColor]).toEqual(['4.2万', price.colors[0]]);

  IntegralModule.ins.onInit({ integerInfo: {} });
  box.setCurrency('3_1_false');
  IntegralModule.ins.changeAmount(1, 30);
  Timer.gSysTimer.step(16);
  expect(box.amountTF.text).toBe('30');

  box.setCustom('', 7);
  CurrencyMgr.ins.writeReward(record);
  Timer.gSysTimer.step(16);
  expect(box.amountTF.text).toBe('7');
});
