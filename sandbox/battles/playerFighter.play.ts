import { expect, test } from 'vitest';
import type { BattleMAInfoVo } from '#battle/sim/data/BattleInitInfo';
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

test('the gemstones of a martial art give it the same element here as in the client', async () => {
  await game.login({ stages: ['veteran'] });
  const elements = (arts: readonly BattleMAInfoVo[] = []) =>
    Object.fromEntries(
      arts.flatMap(({ baseId, attrs = {} }) => (attrs.HUO || attrs.XUAN || attrs.BING ? [[baseId, attrs]] : [])),
    );
  const counted = elements(MartialArtsModule.ins.getLineupSkill());
  expect(Object.keys(counted)).not.toEqual([]);
  expect(elements(playerFighter(game.player).units[0].battleMAInfoVos)).toEqual(counted);
});
