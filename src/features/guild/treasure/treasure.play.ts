import { expect, test } from 'vitest';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { CorpsBusinessModuleIdx as Idx } from '#net/protocol/CorpsBusinessModuleIdx';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '#sandbox/game/WorldClock';
import { guildOf } from '#sandbox/guild/guilds';
import { ownGuild } from '#sandbox/guild/ownGuild';
import { bargain } from '#sandbox/guild/treasury';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { tapAndWait } from '#test/driver/tapAndWait';
import { isLit } from '#test/isLit';
import { recordTips } from '#test/recordTips';
import { resetGame } from '#test/resetGame';
import { VList } from '#ui/list/VList';
import { CorpsBusinessModule } from './CorpsBusinessModule';

const model = () => CorpsBusinessModule.ins;
const gold = () => game.player.wallet.currencyMap['GOLD'] ?? 0;
const shownPrice = () => Number(game.text('CorpsBargainEnterScene/priceTF'));

test('a member haggles once, sees others lower the price, and pays what is left of it', async () => {
  await game.login({ stages: ['veteran'] });
  await game.until(() => isLit(RedPointId.CORPS_TREASURE), 'the bargain that waits');
  await followGuide('CorpsBargainDickerGuide', 'corpsBtn', 'CorpsScene/treasureBtn');
  await game.untilSeen('CorpsBargainEnterScene/议价');
  const before = shownPrice();
  game.tap('CorpsBargainEnterScene/议价');
  game.tap('CorpsBargainEnterScene/议价');
  await game.untilSeen('CorpsBargainEnterScene/购买');
  const cut = before - shownPrice();
  expect([cut > 0, model().jianPrice]).toEqual([true, -cut]);

  const guild = guildOf(game.player);
  const idle = model().noBargainMembers[0];
  if (!guild || !idle) throw new Error('nobody is left to haggle');
  await tapAndWait('CorpsBargainEnterScene/detailBtn');
  const waiting = model().noBargainMembers.length;
  const other = bargain(guild, game.player.world, `${idle.id}`) ?? 0;
  const again = { bargain: other, playerId: idle.id, name: idle.name };
  game.player.push(Idx.MODULE, Idx.PUSH_OTHER_BARGAIN, again); // counts once, however often it is told
  await game.until(() => model().jianPrice === -other, 'the other bargain');
  await game.pass(100);
  expect(before - shownPrice()).toBe(cut + other);
  expect(game.node('CorpsBargainPendingWin/memberList').getComponent(VList)?.array).toHaveLength(waiting - 1);
  await tapAndWait('CorpsBargainPendingWin/closeBtn');

  const [purse, price] = [gold(), shownPrice()];
  game.tap('CorpsBargainEnterScene/购买');
  await game.tapWhenSeen('ConfirmWin/sureBtn');
  await game.closeRewards();
  expect([purse - gold(), model().treasureState]).toEqual([price, 'bought']);
  expect([model().checkCanPurchase(), isLit(RedPointId.CORPS_TREASURE)]).toEqual([true, false]);
});

test('the first member of a day finds the treasury open', async () => {
  await game.login({ stages: ['veteran'] });
  await game.skip(DAY_MS - HOUR_MS);
  resetGame();
  await game.enter();
  await game.until(() => isLit(RedPointId.CORPS_TREASURE), 'the bargain that waits');
});

test('a player who stays in the game over midnight hears that the treasury opens', async () => {
  await game.login({ stages: ['veteran'] });
  await game.skip(DAY_MS);
  await game.until(() => isLit(RedPointId.CORPS_TREASURE), 'the bargain of the new day');
});

test('a question that outlasts its treasure does not buy the next one', async () => {
  await game.login({ stages: ['veteran'] });
  await game.until(() => !!model().treasure, 'the treasure');
  await game.open(UiId.CORPS_TREASURE);
  await tapAndWait('CorpsBargainEnterScene/议价', 'CorpsBargainEnterScene/购买');
  await game.skip(14 * HOUR_MS);
  ownGuild(game.player).vo.dailyActive = 10_000;
  game.player.line?.cut();
  await game.until(() => model().isOpenTresaure() && !!model().treasure, 'the treasure of the new day');
  const purse = gold();
  await tapAndWait('ConfirmWin/sureBtn');
  expect([gold(), model().treasureState]).toEqual([purse, 'bargain']);
});

test('the treasury opens and closes by its hours, and its windows go with it', async () => {
  await game.login({ stages: ['veteran'] });
  const now = game.player.world.now();
  await game.until(() => !!model().treasure, 'the treasure');
  await game.open(UiId.CORPS_TREASURE);
  model().onInit({}); // A new login: the treasure is on its way.
  game.frames(2);
  expect(game.sees('CorpsBargainEnterScene')).toBe(true);
  const hours = { startTime: now + 10 * MINUTE_MS, endTime: now + DAY_MS };
  const tips = recordTips();
  game.player.push(Idx.MODULE, Idx.PUSH_TREASURE_START, hours);
  await game.untilGone('CorpsBargainEnterScene');
  expect([model().isOpenTresaure(true), tips.toasts.at(-1)?.endsWith('后开启')]).toEqual([false, true]);
  await game.skip(10 * MINUTE_MS);
  await game.until(() => model().isOpenTresaure() && !!model().treasure, 'the opening');
  await game.skip(DAY_MS);
  await game.until(() => !model().treasure, 'the end');
  expect([model().endTime, model().isOpenTresaure()]).toEqual([-1, false]);
});
