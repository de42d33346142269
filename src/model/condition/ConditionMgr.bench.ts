import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { rows } from '#tables/core/TableWriter';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { figure } from '#test/bench/figure';
import { useTables } from '#test/useTables';
import { ConditionMgr } from './ConditionMgr';

const CALLS = 100_000;

figure('a condition that has passed, memory for each question', { budget: 0.1, unit: 'bytes' }, () => {
  useTables(rows(ConditionSettingLO, [{ id: '1', conditions: [{ type: 'OPEN_SERVER', content: '1' }] }]));
  ModuleMgr.ins.isInit = true;
  ConditionMgr.reset();
  return () => {
    const before = process.memoryUsage().heapUsed;
    let open = 0;
    for (let i = 0; i < CALLS; i++) if (ConditionMgr.checkCondition(1)) open++;
    const grown = Math.max(0, process.memoryUsage().heapUsed - before);
    return open === CALLS ? grown / CALLS : Number.POSITIVE_INFINITY;
  };
});
