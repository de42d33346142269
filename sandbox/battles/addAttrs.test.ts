import { expect, test } from 'vitest';
import { addAttrs } from './addAttrs';
import type { Fighter } from './heroFighter';

test('a companion with half of the attack gains half of it, and all of the rest', () => {
  const unit = (ATTACK: number) => ({ id: '', unitModelInfo: {}, values: { HP: 100, HP_MAX: 100, ATTACK } });
  const fighter = { units: [unit(40), unit(20)] } as unknown as Fighter;
  addAttrs(fighter, [
    { type: 'ATTACK', value: 10 },
    { type: 'ATTACK', value: 4 },
    { type: 'HP', value: 50 },
    { type: 'CRITICAL', value: 0.1 },
  ]);
  const others = { HP: 150, HP_MAX: 150, CRITICAL: 0.1 };
  expect(fighter.units.map(({ values }) => values)).toEqual([
    { ATTACK: 54, ...others },
    { ATTACK: 27, ...others },
  ]);
});
