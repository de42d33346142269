import { expect, test } from 'vitest';
import type { BattleMAInfoVo } from '#battle/sim/data/BattleInitInfo';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import { game } from '#test/driver/GameDriver';
import darts from '../features/darts';
import immortals from '../features/immortal';
import lineups from '../features/lineup';
import martialArts from '../features/martialArts';
import pets from '../features/pet';
import type { Player } from '../game/Player';
import { addCard } from '../martialArts/cards';
import { addPet } from '../pets/roster';
import { MAX_LEVEL as MAX_WEAPON_LEVEL, WEAPONS } from '../tables/darts/weapons';
import { IMMORTALS, MAX_FAVOUR } from '../tables/immortal/immortals';
import { lastStarOf, MARTIAL_ARTS } from '../tables/martialArts/martialArts';
import { COMPANIONS, MAX_LEVEL, MAX_SOUL_LEVEL, MAX_STAR } from '../tables/pet/companions';
import { lineupFighters } from './lineupFighters';
import { playerFighter, unarmedFighter } from './playerFighter';

const inWords = (sums: Readonly<Record<string, number>> = {}) =>
  PlayValuesLO.getAll().flatMap(({ id }) => (sums[id] ? `${id} ${sums[id].toFixed(4)}` : []));

function expectSameSums(): void {
  const [hero] = unarmedFighter(game.player).units;
  const counted = Object.values(AttributeMgr.ins.getAllAttr()).flatMap((sums) =>
    Object.entries(sums).map(([type, value]) => ({ type, value })),
  );
  expect(inWords(hero.values ?? {})).toEqual(inWords(AttributeMgr.ins.mergeFixedValue({}, counted)));
  expect(hero.unitModelInfo.fight).toBeCloseTo(PlayerModule.ins.fight);
}

test.each([[[]], [['veteran']]])('a player of the stages %j fights with all that the client counts', async (stages) => {
  await game.login({ stages });
  await game.untilAnswered();
  expectSameSums();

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

/** Cards, companions, hidden weapons and immortals of all kinds at their top, some of them in a saved lineup. */
function ownAll(player: Player): void {
  const school = player.stateOf(martialArts);
  const cardOf = new Map(
    MARTIAL_ARTS.map((art) => {
      const star = lastStarOf(art);
      const card = addCard(school, art.id, { star, level: 30 + 10 * star, stage: 3 + star });
      return [art.id, card.id];
    }),
  );
  const roster = player.stateOf(pets);
  const companions = COMPANIONS.map(({ id }) =>
    addPet(roster, id, { level: MAX_LEVEL, stageLv: MAX_STAR, soulLevel: MAX_SOUL_LEVEL }),
  );
  player.stateOf(darts).dartsVos = WEAPONS.map(({ id }) => ({ baseId: id, level: MAX_WEAPON_LEVEL }));
  player.stateOf(immortals).immortals = Object.fromEntries(
    IMMORTALS.map(({ id }) => [id, { configId: id, level: MAX_FAVOUR, exp: 0 }]),
  );
  const places = <Kind>(ids: readonly Kind[]): Record<number, Kind> =>
    Object.fromEntries(ids.map((id, index) => [index + 1, id]));
  const cards = (...kinds: number[]) => places(kinds.flatMap((kind) => cardOf.get(kind) ?? []));
  const [battlePetId = 0, ...assistants] = companions.slice(-3).map(({ petId }) => petId);
  const lineup = {
    mainSlot2Id: cards(8, 24, 25, 26, 7),
    assistSlot2Id: cards(34, 12, 31, 33),
    battlePetId,
    assistPets: places(assistants),
    battleMap: places([7501, 7502, 7503]),
    dartsIds: places([1, 2, 3, 4]),
  };
  player.stateOf(lineups).lineupInfos = { 1: { ...lineup, role: 1202 } };
  const { mainSlot2Id, assistSlot2Id } = lineup;
  Object.assign(school, { mainSlot2Id, assistSlot2Id });
}

test('a player who owns everything at its top fights with all of it, also in a saved lineup', async () => {
  await game.login({ stages: ['veteran'] });
  ownAll(game.player);
  const before = PlayerModule.ins.fight;
  game.player.line?.cut();
  await game.until(() => PlayerModule.ins.fight !== before, 'the reconnection');
  await game.untilAnswered();
  expectSameSums();

  const [fighter, ...others] = lineupFighters(game.player, 'EVIL_VALLEY');
  expect(others).toEqual([]);
  const [hero, ...comrades] = fighter?.units ?? [];
  const filled = [hero?.battleMAInfoVos, comrades, fighter?.immortalInfos, hero?.dartsInfos].map((all) => all?.length);
  expect([hero?.unitModelInfo.baseId, ...filled]).toEqual([1202, 9, 3, 3, 4]);
});
