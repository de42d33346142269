import { expect, test, vi } from 'vitest';
import { SHBattleScene } from '#battle/sim/scene/SHBattleScene';
import { BufferAsset } from '#engine/assets/BufferAsset';
import { ActivityModule } from '#features/activity/ActivityModule';
import { CorpsBusinessNetCmd } from '#features/guild/treasure/CorpsBusinessNetCmd';
import { CorpsTrialNetCmd } from '#features/guild/trial/CorpsTrialNetCmd';
import { App } from '#framework/App';
import { Byte } from '#framework/core/Byte';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { PlayerModule } from '#model/player/PlayerModule';
import { CorpsBusinessModuleIdx as Business } from '#net/protocol/CorpsBusinessModuleIdx';
import { SocketConnection } from '#net/SocketConnection';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { game } from '#test/driver/GameDriver';
import { battleReport, hasAttackerWon } from './battles/battleReport';
import { playerFighter } from './battles/playerFighter';
import { CAST, castNear } from './cast/cast';
import { castProfile } from './cast/castProfile';
import corpsTrial from './features/corpsTrial';
import mail from './features/mail';
import type { Player } from './game/Player';
import { DAY_MS, MINUTE_MS } from './game/WorldClock';
import { bossOf } from './guild/GuildBoss';
import { guildOf, guildsOf } from './guild/guilds';
import { ownGuild } from './guild/ownGuild';

test('a new role has level 1, and the client hears of a new day', async () => {
  await game.login();
  expect(PlayerModule.ins.level).toBe(1);
  ClientDataModule.ins.setDayValue('seen', true);
  await game.skip(DAY_MS);
  expect(ClientDataModule.ins.checkDay('seen')).toBe(false);
});

test('an event that comes again brings all that belongs to it', async () => {
  await game.login({ stages: ['veteran'] });
  const tabs = () =>
    ['RICH_MAN_BOX', 'UNIVERSE_PLATE', 'GALA'].map((box) =>
      UiSettingLO.get(box)?.storageBoxData?.filter(StorageBoxMgr.isBoxOpen),
    );
  const first = tabs();
  await game.skip(20 * DAY_MS);
  await game.untilAnswered();
  expect(tabs()).toEqual(first);
  const sources = ['RICH_MAN_TASK', 'UNIVERSE_PLATE_TASK', 'GALA_SIGN', 'SUPER_WHEEL_CHARGE'];
  expect(sources.filter((uiId) => !ActivityModule.ins.checkActivityOpen(uiId))).toEqual([]);
});

test('a veteran beats one of the cast, and the client finds the same battle at its address', async () => {
  await game.login({ stages: ['veteran'] });
  const powers = CAST.map((member) => member.fight);
  expect(new Set(powers).size).toBe(60);
  expect(powers).toEqual([...powers].sort((a, b) => b - a));

  const rival = castNear(60, 1)[0] ?? expect.unreachable();
  const defender = rival.fighter();
  const { mainSlotInfos, assistSlotInfos } = castProfile(rival).deployInfo ?? {};
  const shown = [mainSlotInfos, assistSlotInfos].flatMap((slots) => Object.values(slots ?? {}));
  const used = defender.units[0].battleMAInfoVos ?? [];
  expect(new Set(shown.map((art) => art?.baseId)), 'the profile').toEqual(new Set(used.map(({ baseId }) => baseId)));
  const strongest = CAST[0] ?? expect.unreachable();
  const { petShowInfoVo, dartsThumbnailMap, immortalVos } = castProfile(strongest);
  const { units, immortalInfos } = strongest.fighter();
  expect([units[1]?.unitModelInfo.baseId, units[0].dartsInfos?.[0]?.baseId, immortalInfos?.[0]?.id]).toEqual([
    petShowInfoVo?.battlePet?.baseId,
    dartsThumbnailMap?.[1]?.baseId,
    immortalVos?.[0]?.configId,
  ]);
  const report = battleReport(game.player.world, { type: 'SPAR', attacker: playerFighter(game.player), defender });
  expect(hasAttackerWon(report)).toBe(true);
  let file: unknown;
  void App.loader.loadRemote(report.battleReportAddress ?? '').then((loaded) => {
    file = loaded;
  });
  await game.until(() => file instanceof BufferAsset, 'the report');
  const read = SocketConnection.transfer.decode(new Byte((file as BufferAsset).buffer)) as typeof report;
  expect(read.allReports).toHaveLength(report.allReports?.length ?? -1);
  const again = new SHBattleScene();
  if (read.battleInitInfo) again.initData(read.battleInitInfo);
  expect(again.quickBattle().costTime).toBe(report.costTime);
});

test('a veteran who finds no guild left to lead plays without one', async () => {
  await game.login();
  const { world } = game.player;
  const full = guildsOf(world).filter(({ isFull }) => isFull);
  expect(full.length).toBeGreaterThan(0);
  guildsOf(world).splice(0, Infinity, ...full);
  const latecomer = world.createPlayer('latecomer.1_2', '迟来客', 1001);
  world.welcome(latecomer);
  expect(guildOf(latecomer)).toBeUndefined();
});

test('every player who has fought for a guild is paid for its place against the boss', async () => {
  await game.login({ stages: ['veteran'] });
  const second = secondMember();
  bossOf(ownGuild(second), second.world).strike(second.id, 1000, () => {});
  await game.skip(DAY_MS);
  const paid = [game.player, second].map((player) => player.stateOf(mail).receives.map(({ title }) => title));
  expect(paid).toEqual([expect.arrayContaining(['帮派首领放榜']), expect.arrayContaining(['帮派首领放榜'])]);
});

test("a player who is helped in the guild may fight once more, and hears when a call's activity begins", async () => {
  await game.login({ stages: ['veteran'] });
  const second = secondMember();
  const told = vi.spyOn(second, 'push');
  CorpsTrialNetCmd.ins.assistance(second.id, () => {});
  await game.until(() => second.stateOf(corpsTrial).beAssistanceTimes === 1, 'the help');
  const start = new Date(2026, 5, 11, 6).getTime();
  await game.skip(start - 10 * MINUTE_MS - game.player.world.now());
  CorpsBusinessNetCmd.ins.corpsNotice('CORPS_MATCH');
  await game.pass(500);
  expect(told).toHaveBeenCalledWith(Business.MODULE, Business.PUSH_NOTICE, { type: 'CORPS_MATCH', startTime: start });
});

/** Another real player, in the same guild. */
function secondMember(): Player {
  const { world } = game.player;
  const second = world.createPlayer('second.1_3', '后来客', 1001);
  world.welcome(second);
  ownGuild(game.player).join(second.id);
  return second;
}
