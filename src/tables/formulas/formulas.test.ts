import { expect, test } from 'vitest';
import { FormulaMap, inputsOf } from '../core/FormulaMap';
import './index';

test('no formula of a battle gives a result that is no number, however bare the fighters are', () => {
  for (const [id, calculate] of FormulaMap) {
    const inputs = Object.fromEntries((inputsOf(id) ?? []).map((name) => [name, 0]));
    expect([id, Number.isFinite(calculate(inputs))]).toEqual([id, true]);
  }
});
