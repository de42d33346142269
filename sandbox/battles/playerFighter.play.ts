import { expect, test } from 'vitest';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import { game } from '#test/driver/GameDriver';
import { playerFighter, unarmedFighter } from './playerFighter';

const inWords = (sums: Readonly<Record<string, number>> = {}) =>
  PlayValuesLO.getAll().flatMap(({ id }) => (sums[id] ? `${id} ${sums[id].toFixed(4)}` : []));

test.each([[[]], [['veteran']]])('a player of the stages %j fights with all that the client counts', async (stages) => {
  await game.login({ stages });
  const [hero] = unarmedFighter(game.player).units;
  const counted = Object.values(AttributeMgr.ins.getAllAttr()).flatMap((sums) =>
    Object.entries(sums).map(([type, value]) => ({ type, value })),
  );
  expect(inWords(hero.values ?? {})).toEqual(inWords(AttributeMgr.ins.mergeFixedValue({}, counted)));
  expect(hero.unitModelInfo.fight + AttributeMgr.ins.addFight()).toBeCloseTo(PlayerModule.ins.fight);

  const [armed] = playerFighter(game.player).units;
  const passives = [armed, ...(armed.battleMAInfoVos ?? [])].flatMap(({ passiveIds }) => passiveIds ?? []);
  const listed = MartialArtsModule.ins.getLineupSkills().flatMap(({ passiveIds }) => passiveIds ?? []);
  expect(passives).toEqual(expect.arrayContaining(listed));
});
