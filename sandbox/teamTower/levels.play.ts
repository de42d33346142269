import { expect, test } from 'vitest';
import { game } from '#test/driver/GameDriver';
import { hasAttackerWon } from '../battles/battleReport';
import { fightChain } from '../battles/fightChain';
import { type Fighter, monsterFighter } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import { castNear } from '../cast/cast';
import { baseVoOf } from '../features/player';
import { LEVELS, LEVELS_OF_WATER } from '../tables/teamTower/tower';

/** Of five fights. Each begins with fresh fighters. */
const victories = (team: () => Fighter[], defenders: readonly { id: number }[]) =>
  [1, 2, 3, 4, 5].filter(() => {
    const reports = fightChain(game.player.world, {
      type: 'TEAM_TOWER',
      attackers: team(),
      defenders: defenders.map(({ id }) => monsterFighter(id)),
    });
    return reports.slice(-1).some(hasAttackerWon);
  }).length;

test('a veteran loses the last level of a water alone, and wins it with two of the cast', async () => {
  await game.login({ stages: ['veteran'] });
  const { player } = game;
  const friends = castNear(baseVoOf(player).level, 12).slice(5, 7);
  const last = LEVELS.filter(({ level }) => level === LEVELS_OF_WATER);
  const odd = last.flatMap(({ water, defenders }) => {
    const alone = victories(() => [playerFighter(player)], defenders);
    const together = victories(() => [playerFighter(player), ...friends.map((each) => each.comrade())], defenders);
    return alone < 3 && together > 2 ? [] : `${water}: ${alone} ${together}`;
  });
  expect(odd).toEqual([]);
});

test('in every water the first level falls to somebody who has just found the tower, with two of the cast', async () => {
  await game.login();
  // Whoever has only followed the hand is as strong as the cast is some levels earlier.
  const [newcomer] = castNear(54, 1);
  const friends = castNear(68, 2);
  const team = () => [newcomer, ...friends].flatMap((each) => each?.comrade() ?? []);
  const first = LEVELS.filter(({ level }) => level === 1);
  expect(first.map(({ defenders }) => victories(team, defenders))).toEqual([5, 5, 5]);
});
