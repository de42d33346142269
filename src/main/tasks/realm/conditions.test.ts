import { expect, test, vi } from 'vitest';
import { Listener } from '#framework/core/Listener';
import { Timer } from '#framework/core/Timer';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { rows } from '#tables/core/TableWriter';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { useTables } from '#test/useTables';
import { BoundaryModule } from './BoundaryModule';
import { realmConditions } from './conditions';

test('functions that need a realm open when the player reaches it', () => {
  ModuleMgr.ins.isInit = true;
  ConditionMgr.register(realmConditions);
  useTables(rows(ConditionSettingLO, [{ id: 'realm', conditions: [{ type: 'BOUNDARY', content: '2' }] }]));
  const onOpen = vi.fn();
  BoundaryModule.ins.onInit({ current: 1, taskInfos: {} });
  ConditionMgr.regViewFunByConId('realm', new Listener(), onOpen);
  BoundaryModule.ins.upBoundary();
  Timer.gSysTimer.step(16);
  expect(onOpen).toHaveBeenCalledOnce();
});
