import { expect, test } from 'vitest';
import type { BattleInitInfo } from '../../sim/data/BattleInitInfo';
import type { BattleRecord } from '../../sim/data/BattleRecords';
import { unpackReport } from './BattleReport';

test('values that the server leaves out of a record because they are 0 are restored', () => {
  const dodge = { type: 'DODGE', owner: 'D1', time: 66, pointX: 200 };
  const sent = [{ type: 'Damage', owner: 'A1', valueReports: [dodge] }] as unknown as BattleRecord[];
  const { allReports } = unpackReport({ battleInitInfo: {} as BattleInitInfo, allReports: sent });
  expect(allReports).toMatchObject([{ time: 0, valueReports: [{ ...dodge, pointY: 0, moveTime: 0 }] }]);
});
