import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { rows } from '#tables/core/TableWriter';
import { levelOf } from '../../functions/levels';
import { guard } from '../battle/guard';
import { BOSSES } from './bosses';

/** Nobody beats a rune boss, and it beats nobody soon: the clock ends the battle. */
const [STRENGTH, LIFE] = [60_000, 20_000_000];

export default rows(
  MonsterFighterLO,
  BOSSES.map(({ monsterId, figure }) => {
    const boss = guard({ id: monsterId, level: levelOf('RUNE_BOSS'), figure, strength: STRENGTH });
    return { ...boss, values: { ...boss.values, HP: LIFE } };
  }),
);
