import { expect, test } from 'vitest';
import { RankType } from '#features/ranking/RankType';
import { PetModuleIdx } from '#net/protocol/PetModuleIdx';
import { game } from '#test/driver/GameDriver';
import { AchieveRankHelper } from './AchieveRankHelper';
import { DrawState } from './FirstAchieveModel';
import { FirstAchieveRegistry } from './FirstAchieveRegistry';

test.each([
  ['绝学', RankType.ULTIMATE_LEARNING],
  ['侠客', RankType.PET],
])('from the cards of %s to a claimed achievement, which goes to the end of its list', async (tab, rankType) => {
  await game.login({ stages: ['veteran'] });
  await game.open('FIRST_RANK');
  game.tap(`FirstRankWin/tabPanel/${tab}`);
  const [card] = AchieveRankHelper.getLos(rankType);
  await game.untilSeen(`AchieveRankTopItem/${card?.name}`);
  game.tap('AchieveRankTopItem#1');
  await game.untilSeen('achBtn/redImg');
  game.tap('achBtn');
  await game.untilSeen('AchieveRankItem#1/playerBox');

  const model = FirstAchieveRegistry.getTaskModel(rankType);
  const order = () => model?.getTaskLosByBaseId(card?.id ?? 0).map(({ id }) => id) ?? [];
  const [first, ...rest] = order();
  game.tap('AchieveRankItem#1/drawBtn');
  await game.closeRewards();
  expect(order()).toEqual([...rest, first]);
});

test('an achievement that arrives before anybody has looked is kept', async () => {
  await game.login();
  const baseId = AchieveRankHelper.getLos(RankType.PET)[0]?.id ?? 0;
  const id = AchieveRankHelper.getLosByBaseId(RankType.PET, baseId).at(-1)?.id ?? 0;
  game.player.push(PetModuleIdx.MODULE, PetModuleIdx.PUSH_ACHIEVEMENT, { baseId, achievementIds: [id], playerId: -3 });
  await game.pass(200);
  expect(FirstAchieveRegistry.getTaskModel(RankType.PET)?.getDrawState(baseId, id)).toBe(DrawState.CLAIMABLE);
});

test('the leaders of the cards are there again after a lost line', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('FIRST_RANK');
  const leader = () => game.text('AchieveRankTopItem#1/playerNameTF');
  await game.untilSeen('AchieveRankTopItem#1');
  const before = leader();
  // The player's own card, as it is.
  expect(game.text('AchieveRankTopItem#1/levelTF')).toBe('66级');
  game.player.line?.cut();
  await game.pass(5000);
  expect(leader()).toBe(before);
});
