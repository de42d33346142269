import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { rows } from '#tables/core/TableWriter';
import { guard } from '../battle/guard';
import { figureOf, masterOf, strengthOf, WAVES } from './trial';

/** The share of life that a master has: his monks have worn the player out already, and the next wave waits. */
const LIFE = 0.5;

export default rows(
  MonsterFighterLO,
  Array.from({ length: WAVES }, (_, index) => {
    const wave = index + 1;
    const figure = figureOf(wave % 5 === 0 ? 9 : 1 + (wave % 3));
    const master = guard({ id: masterOf(wave), level: Math.min(120, 90 + wave), figure, strength: strengthOf(wave) });
    return { ...master, values: { ...master.values, HP: Math.round(LIFE * master.values.HP) } };
  }),
);
