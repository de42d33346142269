import { expect, test, vi } from 'vitest';
import { Timer } from '#framework/core/Timer';
import { EnumDef } from '#net/codec/definitions';
import { ProtocolDescription } from '#net/codec/ProtocolDescription';
import { SocketConnection } from '#net/SocketConnection';
import { rows, values } from '#tables/core/TableWriter';
import { RewardItemLO } from '#tables/item/RewardItemLO';
import { SystemConfigValueLO } from '#tables/main/SystemConfigValueLO';
import { useTables } from '#test/useTables';
import { CurrencyMgr } from './CurrencyMgr';
import { CurrencyMsg } from './CurrencyMsg';

test('money of every kind that the server lists is kept, and some currencies can pay for others', () => {
  const description = new ProtocolDescription();
  description.add(new EnumDef(1, 'currency.model.CurrencyType', ['COPPER', 'GOLD', 'TEST_TICKET', 'TEST_COUPON']));
  SocketConnection.transfer.describe(description.toBytes());
  useTables(rows(RewardItemLO, []), values(SystemConfigValueLO, { CURRENCY_GOLD_TYPES: { 1: [2, 3] } }));
  const { ins } = CurrencyMgr;
  ins.onInit({ currencyMap: { GOLD: 100, TEST_COUPON: 5 } });
  ins.writeReward({ type: 'CURRENCY', code: 2, amount: 30 });
  expect([ins.goldAll, ins.getMoneyByType('GOLD')]).toEqual([135, 100]);

  const heard = vi.fn();
  ins.on(CurrencyMsg.WALL_CHANGE, null, heard);
  const contents = [
    { type: 'TEST_TICKET', alter: -30 },
    { type: 'GOLD', alter: -5 },
  ];
  ins.writeCost({ type: 'CURRENCY', code: 1, amount: 35, contents });
  Timer.gSysTimer.step(16);
  expect([ins.goldAll, heard.mock.calls.length]).toEqual([100, 1]);
});
