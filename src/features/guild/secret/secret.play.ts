import { expect, test } from 'vitest';
import { BattleConst } from '#battle/sim/data/BattleConst';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { UiId } from '#framework/UiId';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { CorpsSceretModuleIdx as Idx } from '#net/protocol/CorpsSceretModuleIdx';
import { expel } from '#sandbox/features/corps';
import mail from '#sandbox/features/mail';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { secretOf } from '#sandbox/guild/GuildSecret';
import { ownGuild } from '#sandbox/guild/ownGuild';
import { game, WAY_MS } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { tapAndWait } from '#test/driver/tapAndWait';
import { recordTips } from '#test/recordTips';
import { CorpsModule } from '../CorpsModule';
import { CorpsSceretModule } from './CorpsSceretModule';

const model = () => CorpsSceretModule.ins;
const gold = () => game.player.wallet.currencyMap['GOLD'] ?? 0;

/** The function opens to guilds of some level, so the guild has to be there first. */
async function open(...stages: string[]): Promise<void> {
  await game.login({ stages: ['veteran', ...stages] });
  await game.until(() => CorpsModule.ins.corpsLv > 0, 'the guild');
  await game.open(UiId.CORPS_SECRET);
  await game.pass(WAY_MS + 50);
}

test('a chief wakes the boss and pays once; a chest is drawn when enough of its life is gone; midnight ends it, if late', async () => {
  await open('secretAsleep');
  const before = gold();
  game.tap('CorpsSecretScene/openBtn');
  game.tap('CorpsSecretScene/openBtn');
  await game.until(() => model().isBossAlive, 'the boss');
  await game.pass(300);
  expect([before - gold(), model().openingsLeft, model().damagePercent]).toEqual([200, 1, 0]);
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.GET_SCERET_INFO, at: 'refusal' });
  await game.skip(DAY_MS);
  await game.untilSeen('CorpsSecretScene/未开启');
  expect([model().hasBoss, model().openingsLeft, model().restAttackTime]).toEqual([false, 2, 5]);
});

test('a player who aims at a boss that another member fells does not pay for the next one', async () => {
  await open();
  const [before, own] = [gold(), secretOf(ownGuild(game.player), game.player.world)];
  const button = middleOnScreen(game.node('CorpsSecretScene/attackBtn'));
  own.strike('', own.hp);
  await game.untilSeen('CorpsSecretScene/openBtn');
  game.tapAt(button);
  await game.pass(600);
  expect([gold(), model().isBossAlive]).toEqual([before, false]);
});

test('the last blow: what was not drawn comes by mail', async () => {
  await open('secretLastBlow');
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  await tapAndWait('CorpsSecretScene/MilestoneMarker#1/prizeCell');
  await game.closeRewards();
  expect(model().info.drawSegRewards).toEqual([1]);
  const { restAttackTime } = model();
  game.tap('CorpsSecretScene/attackBtn');
  await game.untilSeen('FigureResultWin/100'); // the boss had no more life
  await game.pass(600);
  game.tap('FigureResultWin/timeTF');
  await game.closeRewards();
  await game.until(() => model().restAttackTime === restAttackTime - 1, 'the count');
  expect([model().damagePercent, model().isBossAlive, model().info.drawSegRewards]).toEqual([100, false, [1, 2, 3, 4]]);
});

test('a last blow counts for the others, too, when the player is thrown out before the battle ends', async () => {
  await open('secretLastBlow');
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  const { world, id } = game.player;
  const guild = ownGuild(game.player);
  const other = world.createPlayer('other.1_3', '后来客', 1001, ['veteran', 'guildless']);
  world.welcome(other);
  guild.join(other.id);
  const letters = other.stateOf(mail).receives.length;
  game.tap('CorpsSecretScene/attackBtn');
  await game.until(() => BattleRoomMgr.ins.isFighting, 'the battle');
  expel(guild, id);
  await game.untilSeen('FigureResultWin/100');
  expect(
    other
      .stateOf(mail)
      .receives.slice(letters)
      .map(({ title }) => title),
  ).toEqual(['秘境宝箱']);
});

test('no challenge is sold once the last boss of the day has fallen, also under the open question', async () => {
  await open();
  const { toasts } = recordTips();
  const own = secretOf(ownGuild(game.player), game.player.world);
  const bought = () => model().info.buyTimes;
  await tapAndWait('attemptsView/addBtn', 'ConfirmWin/sureBtn');
  await game.until(() => bought() === 1, 'the purchase');
  await tapAndWait('attemptsView/addBtn');
  own.openTimes = 2;
  own.strike('', own.hp);
  await game.until(() => !model().isBossAlive && model().openingsLeft === 0, 'the end of the boss');
  await tapAndWait('ConfirmWin/sureBtn', 'attemptsView/addBtn');
  expect([bought(), toasts.slice(1)]).toEqual([1, Array(2).fill('今日已没有可挑战的秘境首领')]);
});

test('a plain member sees who sleeps there, and waits for the chief to wake it', async () => {
  await open('guildMember', 'secretAsleep');
  const tips = recordTips();
  game.tap('CorpsSecretScene/attackBtn');
  expect([game.sees('CorpsSecretScene/openBtn'), tips.toasts]).toEqual([false, ['秘境boss未开启']]);
  await game.until(() => model().isBossAlive, 'the boss');
});
