import { expect, test } from 'vitest';
import { EditBox } from '#engine/controls/EditBox';
import { UiId } from '#framework/UiId';
import { SocialityModuleIdx as Idx } from '#net/protocol/SocialityModuleIdx';
import { CAST } from '#sandbox/cast/cast';
import friends, { applyTo, givePoint } from '#sandbox/features/friends';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { isLit } from '#test/isLit';
import { recordTips } from '#test/recordTips';
import { FriendPointState } from './FriendVo';
import { SocialityModule } from './SocialityModule';
import { SocialityNetCmd } from './SocialityNetCmd';

const model = () => SocialityModule.ins;
const idOf = (place: number) => CAST[place]?.id ?? '';

async function openAsVeteran(): Promise<void> {
  await game.login({ stages: ['veteran'] });
  await game.until(() => model().applyCount === 5, 'the lists');
  await game.open(UiId.SOCIALITY);
  await game.untilSeen('FriendItem');
}

test('all pages of friends come; one tap gives and draws up to the limit, and midnight lifts it', async () => {
  await openAsVeteran();
  expect(model().getFriends()).toHaveLength(13);
  for (const place of [2, 3, 7, 9, 12, 15, 17, 25]) givePoint(game.player, idOf(place));
  await game.until(() => model().actionPoints.length === 12, 'the points');

  game.tap('一键赠领');
  await game.closeRewards();
  expect([model().receivePoint, model().actionPoints]).toEqual([10, [idOf(17), idOf(25)]]);
  expect(
    model()
      .getFriends()
      .every(({ state }) => state === FriendPointState.NONE),
  ).toBe(true);

  await game.skip(DAY_MS);
  await game.until(() => model().receivePoint === 0, 'the new day');
  expect(model().friends.get(idOf(17))?.state).toBe(FriendPointState.NO_RECEIVE);
  // Today's point comes on top of yesterday's, and each is drawn.
  givePoint(game.player, idOf(17));
  await game.untilAnswered();
  for (const drawn of [1, 2]) {
    SocialityNetCmd.ins.drawFriendPoint(idOf(17));
    await game.until(() => model().receivePoint === drawn, 'the point');
  }
});

test('an application of somebody who is a friend already goes, and counts nobody twice', async () => {
  await openAsVeteran();
  applyTo(game.player, idOf(1));
  await game.until(() => model().applyCount === 6, 'the application');
  expect(isLit(UiId.SOCIALITY)).toBe(true);
  game.tap('FriendView/申请');
  await game.tapWhenSeen('一键同意');
  await game.until(() => game.text('FriendApplyView/countTF') === '我的好友 (18/30)', 'the new count');
  expect([model().applyCount, model().getFriends().length, isLit(UiId.SOCIALITY)]).toEqual([0, 18, false]);
  expect(game.node('agreeAllBtn').gray).toBe(true);
});

test('two quick taps answer one applicant, and not the next, who moves up', async () => {
  await openAsVeteran();
  game.tap('FriendView/申请');
  await game.untilSeen('FriendApplyItem#2');
  const at = middleOnScreen(game.node('FriendApplyItem#1/拒绝'));
  game.tapAt(at);
  await game.pass(200);
  game.tapAt(at);
  await game.pass(500);
  expect(model().applyCount).toBe(4);
});

test('advice that was refused comes by itself, and not over somebody who was searched for', async () => {
  await openAsVeteran();
  const { MODULE: module, COMMAND_RECOMMEND_FRIEND: command } = Idx;
  game.player.world.cuts.push({ module, command, at: 'refusal' });
  game.tap('添加好友');
  await game.untilSeen('FriendAddItem');

  game.player.world.cuts.push({ module, command, at: 'refusal' });
  game.tap('FriendAddView/refreshBtn');
  await game.pass(300);
  const input = game.node('FriendAddView/searchInput').getComponent(EditBox);
  if (input) input.text = '燕归来';
  game.tap('FriendAddView/searchBtn');
  await game.untilSeen('FriendAddView/搜索结果');
  await game.pass(6000);
  expect(game.sees('FriendAddView/搜索结果')).toBe(true);
});

test('only a name that nobody bears is called unknown, not one whose search was refused', async () => {
  await openAsVeteran();
  game.tap('添加好友');
  await game.untilSeen('FriendAddItem');
  const { toasts } = recordTips();
  const input = game.node('FriendAddView/searchInput').getComponent(EditBox);
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.COMMAND_SEARCH, at: 'refusal' });
  for (const name of ['燕归来', '无名氏']) {
    if (input) input.text = name;
    game.tap('FriendAddView/searchBtn');
    await game.pass(1000);
  }
  expect(toasts).toEqual([expect.stringContaining('操作失败'), '未找到该玩家']);
});

test('a player who has as many friends as allowed is told so when asking for more', async () => {
  await openAsVeteran();
  game.player.stateOf(friends).friends = CAST.slice(0, 30).map(({ id }) => id);
  game.tap('添加好友');
  await game.untilSeen('FriendAddItem');
  const { toasts } = recordTips();
  game.tap('一键添加');
  await game.until(() => toasts.length > 0, 'the refusal');
  expect(toasts[0]).toContain('好友数量已达到上限');
});

test('a friend who goes offline has just been there, and one who ends the friendship goes from the list', async () => {
  await openAsVeteran();
  const friend = model().friends.get(idOf(1));
  for (const command of [Idx.PUSH_LOGIN, Idx.PUSH_LOGOUT]) game.player.push(Idx.MODULE, command, { id: idOf(1) });
  await game.until(() => game.player.world.now() - (friend?.logoutTime ?? 0) < 1000, 'the time of leaving');
  game.player.push(Idx.MODULE, Idx.PUSH_REMOVE, idOf(1));
  await game.until(() => game.text('FriendView/countTF') === '我的好友 (12/30)', 'the new count');
  expect(game.sees('FriendItem/燕归来')).toBe(false);
});

test('words for a friend begin with their name in the chat', async () => {
  await openAsVeteran();
  game.tap('FriendItem#1/chatBtn');
  await game.untilSeen('ChatWin/chatInput');
  expect(game.node('ChatWin/chatInput').getComponent(EditBox)?.text).toBe('@燕归来 ');
});

test('a head leads to the profile and to the blacklist, and a blacklisted player can not be asked', async () => {
  await openAsVeteran();
  const openTips = async () => {
    game.tap('FriendItem#1/avatar');
    await game.untilSeen('PlayerAvatarDetailTips/燕归来');
  };
  await openTips();
  game.tap('查看详情');
  await game.untilSeen('PlayerInfoWin/栖剑山庄');
  game.tap('PlayerInfoWin/closeBtn');

  await openTips();
  game.tap('加入黑名单');
  await game.untilSeen('SocialityPopWin/添加黑名单');
  expect(game.markup('SocialityPopWin/descHTML')).toContain('你们将不再是好友');
  game.tap('SocialityPopWin/确认');
  await game.until(() => model().isInBlackList(idOf(1)), 'the blacklist');
  expect(model().friendCount).toBe(12);

  SocialityNetCmd.ins.applyFriend([idOf(0), idOf(1)]);
  await game.pass(500);
  expect([game.sees('不能添加已拉黑的好友'), model().isMyApply(idOf(0))]).toEqual([true, false]);
});
