import { expect, test } from 'vitest';
import { game } from '#test/driver/GameDriver';
import { hasAttackerWon } from '../battles/battleReport';
import { fightChain } from '../battles/fightChain';
import { monsterFighter } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import { castNear } from '../cast/cast';
import { baseVoOf } from '../features/player';
import { LEVELS, LEVELS_OF_WATER } from '../tables/teamTower/tower';

test('a veteran loses the last level of a water alone, and wins it with two of the cast', async () => {
  await game.login({ stages: ['veteran'] });
  const { player } = game;
  const friends = castNear(baseVoOf(player).level, 12).slice(5, 7);
  const victories = (defenders: readonly { id: number }[], isAlone: boolean) =>
    [1, 2, 3, 4, 5].filter(() => {
      const reports = fightChain(player.world, {
        type: 'TEAM_TOWER',
        attackers: [playerFighter(player), ...(isAlone ? [] : friends.map((friend) => friend.fighter()))],
        defenders: defenders.map(({ id }) => monsterFighter(id)),
      });
      return reports.slice(-1).some(hasAttackerWon);
    }).length;
  const last = LEVELS.filter(({ level }) => level === LEVELS_OF_WATER);
  const odd = last.flatMap(({ water, defenders }) => {
    const [alone, together] = [victories(defenders, true), victories(defenders, false)];
    return alone < 3 && together > 2 ? [] : `${water}: ${alone} ${together}`;
  });
  expect(odd).toEqual([]);
});
