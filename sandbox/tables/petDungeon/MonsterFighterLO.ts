import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { rows } from '#tables/core/TableWriter';
import { guard } from '../battle/guard';
import { firstStarId } from '../martialArts/martialArts';
import { bossId, figureOfLevel, LEVELS, monsterId, SKILLS, schoolId } from './dungeon';

/** The strength of the first level's boss. A player who raises nothing fails at the third. */
const FIRST_STRENGTH = 7500;
const GAIN = 1.28;
/** The first day's monster, as a share of the boss; the others lie between. */
const WEAKEST = 0.5;

export default rows(MonsterFighterLO, [
  ...LEVELS.flatMap(({ id: level, days }) => {
    const strength = FIRST_STRENGTH * GAIN ** (level - 1);
    const monsters = Array.from({ length: days }, (_, index) =>
      guard({
        id: monsterId(level, index + 1),
        level: 80 + 4 * level,
        figure: figureOfLevel(level, 1 + (index % 3)),
        strength: strength * (WEAKEST + (0.4 * index) / days),
      }),
    );
    return [
      ...monsters,
      guard({ id: bossId(level), level: 82 + 4 * level, figure: figureOfLevel(level, 9), strength }),
    ];
  }),
  // What the hero knows in a run: the chosen art, and footwork for the normal attack.
  ...SKILLS.map((skill) => ({
    id: schoolId(skill),
    level: 80,
    modelInfo: { roleId: 1001, modelId: 101 },
    maStarId: [firstStarId(skill)],
    fuzhuMaStarId: [firstStarId(11)],
    values: { HP: 1, MP: 1000 },
  })),
]);
