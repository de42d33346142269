import { expect, test, vi } from 'vitest';
import { EditBox } from '#engine/controls/EditBox';
import { ChatModule } from '#features/chat/ChatModule';
import { ClientChannelType } from '#features/chat/ClientChannelType';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { CorpsModuleIdx as Idx } from '#net/protocol/CorpsModuleIdx';
import { CAST } from '#sandbox/cast/cast';
import { expel } from '#sandbox/features/corps';
import { HOUR_MS, MINUTE_MS } from '#sandbox/game/WorldClock';
import { warOf } from '#sandbox/guild/GuildWar';
import { guildOf, loners } from '#sandbox/guild/guilds';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { isLit } from '#test/isLit';
import { recordTips } from '#test/recordTips';
import { VList } from '#ui/list/VList';
import { CorpsBossModule } from './boss/CorpsBossModule';
import { CorpsModule } from './CorpsModule';
import { memberCap } from './guildRules';
import { CorpsMatchModule } from './war/CorpsMatchModule';

const model = () => CorpsModule.ins;
const gold = () => game.player.wallet.currencyMap['GOLD'] ?? 0;
const type = (path: string, text: string) => {
  const box = game.node(path).getComponent(EditBox);
  if (box) box.text = text;
};
const ownGuild = () => guildOf(game.player);

test('a player without a guild looks for one, asks a chief, and stands in its scene when taken in', async () => {
  await game.login({ stages: ['veteran', 'guildless'] });
  await game.open(UiId.CORPS);
  await game.untilSeen('CorpsListItem#4');
  const isClosed = (row: number) => game.node(`CorpsListItem#${row}/joinBtn`).gray;
  expect([1, 2, 3, 4].filter(isClosed)).toEqual([]);
  type('CorpsListWin/searchInput', '栖剑');
  game.tap('CorpsListWin/searchBtn');
  await game.until(
    () => game.sees('CorpsListItem/栖剑山庄') && !game.sees('CorpsListItem#2'),
    'the guild of that name',
  );
  game.tap('CorpsListItem/申请加入');
  await game.untilSeen('CorpsListItem/已经申请');
  await game.untilSeen('CorpsScene');
  await game.untilGone('CorpsListWin');
  expect(model().corpsName).toBe('栖剑山庄');

  await game.open(UiId.CORPS_HALL);
  const tips = recordTips();
  game.tap('CorpsHallWin/manageBtn');
  await game.tapWhenSeen('退出帮派');
  await game.tapWhenSeen('ConfirmWin/sureBtn');
  await game.untilSeen('CorpsListWin');
  await game.untilGone('CorpsScene');
  game.tap('CorpsListWin/applyBtn');
  expect([ownGuild(), tips.toasts]).toEqual([undefined, ['成功退出家族', '还有1分钟可加入帮派']]);
});

test('a guild is founded once, however often the button is tapped', async () => {
  await game.login({ stages: ['veteran', 'guildless'] });
  await game.open(UiId.CORPS);
  game.tap('CorpsListWin/createBtn');
  await game.untilSeen('CorpsCreateWin');
  type('CorpsCreateWin/createNameTF', '快意恩仇');
  const before = gold();
  game.tap('CorpsCreateWin/createBtn');
  game.tap('CorpsCreateWin/createBtn');
  await game.tapWhenSeen('ConfirmWin/sureBtn');
  await game.untilSeen('CorpsScene');
  expect([model().corpsName, model().isLeader, before - gold()]).toEqual(['快意恩仇', true, 500]);
  await game.open(UiId.CORPS_HALL);
  game.tap('CorpsHallWin/manageBtn');
  await game.tapWhenSeen('退出帮派');
  await game.untilSeen('ConfirmWin');
  expect(game.markup('ConfirmWin/descHtml')).toContain('帮派将就此解散');
  game.tap('ConfirmWin/cancelBtn');
  await game.until(() => !!CorpsBossModule.ins.info && !!CorpsMatchModule.ins.info, 'what it has done so far');
  expect([CorpsBossModule.ins.info?.bossId, CorpsMatchModule.ins.info?.corpsWinTimes]).toEqual([1, 0]);
  // The new guild sits out the round of the war that had begun before.
  await game.skip(14 * HOUR_MS);
  const guild = ownGuild();
  expect(guild && warOf(guild, game.player.world)).toMatchObject({ rounds: [], lines: [] });
  const members = guild?.company.seats.map(({ id }) => guildOf({ id, world: game.player.world })) ?? [];
  expect([members.length > 1, new Set(members).size]).toEqual([true, 1]);
});

test('a chief fills a seat, answers applicants, hands the guild over, and is thrown out with all windows', async () => {
  await game.login({ stages: ['veteran'] });
  await game.until(() => isLit(RedPointId.CORPS_INFO_APPLY), 'the applicants');
  await game.open(UiId.CORPS_HALL);
  const officers = () => ownGuild()?.company.seats.filter(({ job }) => job !== 'MEMBER').length ?? 0;
  const before = officers();
  game.tap('CorpsHallWin/manageBtn');
  await game.tapWhenSeen('职位任命');
  await game.tapWhenSeen('CorpsJobSlotItem/虚位以待');
  await game.tapWhenSeen('CorpsJobPickItem');
  await game.until(() => officers() === before + 1, 'the seat to be filled');
  game.tap('CorpsJobWin/closeBtn');

  game.tap('CorpsHallWin/buildBtn');
  await game.tapWhenSeen('CorpsApplyItem/同意');
  await game.tapWhenSeen('一键拒绝');
  await game.until(() => !isLit(RedPointId.CORPS_INFO_APPLY), 'the dot to go out');
  game.tap('CorpsApplyWin/closeBtn');

  game.tap('CorpsMemberItem#2/editBtn');
  await game.tapWhenSeen('转让会长');
  await game.tapWhenSeen('ConfirmWin/sureBtn');
  await game.until(() => !model().isLeader && !game.sees('CorpsMemberItem/editBtn'), 'a plain member');

  const guild = ownGuild();
  const talk = () => ChatModule.ins.getChannelData(ClientChannelType.CORPS).length;
  expect(talk()).toBeGreaterThan(0);
  game.tap('CorpsHallWin/manageBtn');
  await game.untilSeen('GuildMenu');
  if (guild) expel(guild, game.player.id);
  await game.untilGone('GuildMenu');
  await game.untilGone('CorpsHallWin');
  await game.untilGone('CorpsScene');
  expect([model().hasCrops, model().corpsName, talk()]).toEqual([false, '暂无帮派', 0]);
});

test('an applicant who finds no seat in a full guild goes on waiting', async () => {
  await openAsVeteran(UiId.CORPS_HALL);
  for (const { id } of loners(game.player.world)) ownGuild()?.apply(id);
  const { applicants = [], company } = ownGuild() ?? {};
  const seats = memberCap(model().corpsVo?.level ?? 0) - (company?.seats.length ?? 0);
  await tapAndWait('CorpsHallWin/buildBtn');
  const before = applicants.length;
  // Of two quick taps the second would refuse the next one.
  game.tap('CorpsApplyItem#1/拒绝');
  await game.until(() => model().applyVoMap.length === before - 1, 'the refusal');
  await tapAndWait('CorpsApplyItem#1/拒绝');
  const waiting = before - 1 - seats;
  expect(waiting).toBeGreaterThan(0);
  const tips = recordTips();
  await tapAndWait('一键同意');
  await game.until(() => model().applyVoMap.length === waiting, 'the rest');
  await tapAndWait('一键同意');
  await game.until(() => tips.toasts.length > 0, 'the refusal');
  expect(tips.toasts[0]).toMatch(/^帮派人数已满/);
  expect(model().applyVoMap.length).toBe(waiting);
});

test('an officer who aims at an applicant answers no other when somebody else has been faster', async () => {
  await openAsVeteran(UiId.CORPS_HALL);
  await tapAndWait('CorpsHallWin/buildBtn');
  const button = middleOnScreen(game.node('CorpsApplyItem#2/同意'));
  const [strongest, ...others] = [...model().applyVoMap.getValues()].sort((a, b) => b.fight - a.fight);
  ownGuild()?.drop(`${strongest?.id}`);
  game.player.push(Idx.MODULE, Idx.PUSH_APPLY_CHANGED, null);
  await game.until(() => model().applyVoMap.length === others.length, 'the answer');
  game.frames(1);
  game.tapAt(button);
  await game.pass(500);
  expect(ownGuild()?.applicants.length).toBe(others.length);
});

test('all windows see at once that a member has gone, and what the declaration says', async () => {
  await openAsVeteran(UiId.CORPS_HALL);
  await tapAndWait('CorpsHallWin/postBtn');
  type('CorpsPostWin/postInput', '来\n'.repeat(30));
  await tapAndWait('CorpsPostWin/sureBtn');
  await game.until(() => game.text('CorpsHallWin/descTF').startsWith('来 来'), 'the declaration in one piece');
  expect(game.node('CorpsHallWin/descTF').h).toBeLessThan(game.node('CorpsHallWin/postBox').h);

  await tapAndWait('CorpsHallWin/postBtn');
  type('CorpsPostWin/postInput', '');
  await tapAndWait('CorpsPostWin/sureBtn');
  await game.until(() => game.text('CorpsHallWin/descTF') === '', 'the empty declaration');

  const before = model().memberNum;
  const fight = game.text('CorpsHallWin/cardBox/fightTF');
  await tapAndWait('CorpsMemberItem#3/editBtn', '踢出帮派', 'ConfirmWin/sureBtn');
  await game.until(() => game.text('CorpsHallWin/cardBox/fightTF') !== fight, 'the power without the member');
  // The guild's record has come anew, and doesn't name the chief.
  expect(model().leader?.id).toBe(game.player.id);
  await tapAndWait('CorpsHallWin/buildBtn');
  expect(game.text('applyView/numTF')).toContain(`帮众：${before - 1}/`);
});

test.each([
  ['the hall', 'CORPS_HALL', [], 'CorpsHallWin/cardBox/fightTF'],
  ['the ranking', 'CORPS', ['CorpsScene/rankBtn'], 'CorpsRankWin/selfView/valueTF'],
  [
    'another guild',
    'CORPS_HALL',
    ['manageBtn', '帮派列表', 'CorpsQueryItem#2/flagView'],
    'CorpsOtherInfoWin/CorpsOtherMemberItem/fightTF',
  ],
])('%s that stays open follows the power of the members', async (_name, uiId, taps, path) => {
  await openAsVeteran(uiId);
  await tapAndWait(...taps);
  await game.until(() => game.sees(path) && /\d/.test(game.text(path)), 'the power');
  const before = game.text(path);
  for (const member of CAST) vi.spyOn(member, 'fight', 'get').mockReturnValue(10 * member.fight);
  await game.until(() => game.text(path) !== before, 'the new power');
});

test('another guild that ends while it is looked at is told of once', async () => {
  await openAsVeteran('CORPS_HALL');
  await tapAndWait('manageBtn', '帮派列表', 'CorpsQueryItem#2/flagView');
  await game.untilSeen('CorpsOtherInfoWin');
  const { toasts } = recordTips();
  const { world } = game.player;
  for (const _ of [1, 2]) world.cuts.push({ module: Idx.MODULE, command: Idx.VIEW_OTHER_CORPS, at: 'refusal' });
  await game.pass(MINUTE_MS + 2000);
  expect([game.sees('CorpsOtherInfoWin'), toasts.length]).toEqual([false, 1]);
});

test('a log that was scrolled through begins at its top when the player comes back to it', async () => {
  await openAsVeteran('CORPS_HALL');
  await tapAndWait('CorpsHallWin/buildBtn', 'CorpsApplyWin/事件');
  await game.untilSeen('DayLogItem');
  game.node('CorpsApplyWin/logList').getComponent(VList)?.scrollToBottom(null);
  await tapAndWait('CorpsApplyWin/申请', 'CorpsApplyWin/事件');
  await game.untilSeen('DayLogItem');
});
