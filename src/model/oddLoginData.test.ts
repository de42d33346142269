import { expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { ErrorHook } from '#framework/core/ErrorHook';
import type { BaseModule } from '#framework/modules/BaseModule';
import { useSampleTables } from '#test/useTables';
import { BagModule } from './bag/BagModule';
import { ClientDataModule } from './clientData/ClientDataModule';
import { PlayerModule } from './player/PlayerModule';
import { VitalityModule } from './vitality/VitalityModule';
import { CurrencyMgr } from './wallet/CurrencyMgr';
import { IntegralModule } from './wallet/IntegralModule';
import './reward/parsers';

const MODELS: (() => Pick<BaseModule, 'onInit' | 'onEnterGame'>)[] = [
  () => ClientDataModule.ins,
  () => PlayerModule.ins,
  () => BagModule.ins,
  () => VitalityModule.ins,
  () => IntegralModule.ins,
  () => CurrencyMgr.ins as never,
];

const ODD: readonly unknown[] = [
  undefined,
  null,
  {},
  { itemVos: [{ id: 1, baseId: 999_999, amount: 2 }, { id: 2 }], itemHistory: null },
  { vitalityInfos: [{ id: 999 }, { id: 1 }], integerInfo: null, currencyMap: null },
  { playerVo: { id: null, titles: { 1: null }, suits: null, level: 9999 }, hadRoles: [999_999] },
  { clientData: { __DRESS_RED_POINT_DATA: 'null' }, dataForTomorrowClear: null, unknown: 1 },
];

test('login data that is missing, unknown or odd keeps no player out', async () => {
  await useSampleTables();
  const report = vi.spyOn(ErrorHook, 'report').mockReturnValue();
  const log = vi.spyOn(App.log, 'error').mockReturnValue();
  for (const info of ODD) {
    for (const model of MODELS) {
      model().onInit?.(structuredClone(info) as never);
      model().onEnterGame?.();
    }
  }
  expect(report).not.toHaveBeenCalled();
  // There is one log line for each login without a player.
  expect(log).toHaveBeenCalledTimes(ODD.length - 1);
});
