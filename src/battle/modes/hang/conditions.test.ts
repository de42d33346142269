import { expect, test } from 'vitest';
import { rows } from '#tables/core/TableWriter';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { recordTips } from '#test/recordTips';
import { useTables } from '#test/useTables';
import { hangConditions } from './conditions';
import { HangModule } from './HangModule';

test('a stage is shown by its level and compared by its id', () => {
  useTables(rows(HangBlocksSettingLO, [{ id: 305, level: 10, lvName: '3-5' }]));
  const { toasts } = recordTips();
  const passes = (level: string) => hangConditions['HANG_LEVEL']?.checkCondition(level, true);
  HangModule.ins.vo.blocksId = 304;
  expect([passes('10'), passes('11')]).toEqual([false, false]);
  expect(toasts).toEqual(['主线关卡3-5后开启', '主线关卡后开启']);
  HangModule.ins.vo.blocksId = 305;
  expect(passes('10')).toBe(true);
  expect(hangConditions['HANG_LEVEL']?.getConditionValue('12')).toEqual([10, 12]);
});
