import { rows } from '#tables/core/TableWriter';
import { MonsterFighterLO } from '#tables/MonsterFighterLO';

const monster = (id: number, level: number) => ({
  id,
  level,
  modelInfo: { roleId: 1, modelId: 101 + (id % 6) },
  maStarId: [101, 201],
  values: { HP: 3000 + 900 * level, ATTACK: 150 + 35 * level, DEFEND: 40 + 10 * level, SPEED: 100, MP: 1000 },
});

export default rows(
  MonsterFighterLO,
  Array.from({ length: 30 }, (_, index) => monster(index + 1, 5 * (index + 1))),
);
