import { expect, test, vi } from 'vitest';
import { EditBox } from '#engine/controls/EditBox';
import type { Component } from '#engine/scene/Component';
import { App } from '#framework/App';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { WordFilter } from '#framework/words/WordFilter';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { ChatModuleIdx as Idx } from '#net/protocol/ChatModuleIdx';
import { SocialityModuleIdx as Friends } from '#net/protocol/SocialityModuleIdx';
import { CAST } from '#sandbox/cast/cast';
import { announce, mute, say, speakerOf } from '#sandbox/features/chat';
import tasks from '#sandbox/features/task';
import { game } from '#test/driver/GameDriver';
import { resetGame } from '#test/resetGame';
import { LayerType } from '#ui/layers/LayerType';
import { createView } from '#ui/layout/bind';
import { VList } from '#ui/list/VList';
import { SuperText } from '#ui/text/SuperText';
import { BarrageView } from './barrage/BarrageView';
import { ChatModule } from './ChatModule';
import { ChatNetCmd } from './ChatNetCmd';
import { ChatReg } from './ChatReg';
import { ClientChannelType } from './ClientChannelType';
import { wordsOf } from './chatTexts';
import { type ChatRecord, ChatTargetType, ChatType } from './records';

const { WORLD, CORPS, SYSTEM1 } = ClientChannelType;
const model = () => ChatModule.ins;
const lines = (channel: number = WORLD) => model().getChannelData(channel).map(wordsOf);
const member = (place: number) => CAST[place] ?? expect.unreachable();
const nodeOf = <T extends Component>(path: string, cls: new () => T) =>
  game.node(path).getComponent(cls) ?? expect.unreachable();

function talk(content: string, more: Partial<ChatRecord> = {}, place = 5): void {
  say(game.player.world, { ...speakerOf(member(place)), channel: WORLD, content, ...more });
}

async function login(): Promise<void> {
  await game.login({ stages: ['veteran'] });
  await game.until(() => lines().length > 0, 'the history');
}

async function openChat(): Promise<void> {
  game.tap('ChatBar/barBox');
  await game.untilSeen('ChatWin/ChatLineItem');
}

test('the player speaks from the bar, has to wait, and is answered; muted, not even a face goes out', async () => {
  await login();
  talk('<b>一二三四五六七八九十', { name: '名字足有七个字' });
  await game.until(() => game.text('ChatBar/contentTF') === '[名字足有七个字]：<b>一二三四五六七...', 'the bar');
  await openChat();
  expect(model().unreadNum).toBe(0);
  await game.pass(500);
  // A line comes while the finger rests on the sender's head.
  model().pushChat({ id: 9, channel: WORLD, content: '插一句', date: 1 });
  game.hold('ChatLineItem#2/headBox', 700);
  game.frames(2);
  expect(nodeOf('chatInput', EditBox).text).toMatch(/^@\S+ $/);
  expect(model().viewTime).toBeGreaterThan(1);
  for (const text of ['<color=#f00>诸位好', '再说一句']) {
    nodeOf('chatInput', EditBox).text = text;
    game.tap('发送');
  }
  await game.untilSeen('发言过快，请休息片刻后再继续');
  expect(nodeOf('chatInput', EditBox).text, 'what was too soon waits in the field').toBe('再说一句');
  await game.pass(6000);
  expect(lines().slice(-2)).toEqual(['<color=#f00>诸位好', expect.stringContaining(`@${game.player.name} `)]);
  ChatNetCmd.ins.sendPost(CORPS, '帮里的话');
  await game.until(() => lines(CORPS).includes('帮里的话'), 'the line to the guild');
  expect(game.player.stateOf(tasks).totals['CHAT'], 'the task asks for the world').toBe(1);

  mute(game.player, true);
  await game.until(() => !lines().includes('<color=#f00>诸位好'), 'their line to go');
  game.tap('faceBtn');
  game.frames(2);
  game.tap('EmojiItem#1');
  await game.untilSeen('您已被禁言');
});

test('forbidden words, the blacklist and a flood are kept out; a reconnection doubles nothing', async () => {
  await login();
  WordFilter.useWords(['bad']);
  const before = lines().length;
  talk('#FF0000bgm,gm,vva$$9999d $10');
  talk('听不见', {}, 41);
  await game.pass(200);
  expect(lines().slice(before)).toEqual(['*** [抱拳]']);

  const last = model().getRecentlyChat()?.index ?? 0;
  const kept = lines();
  game.player.line?.cut();
  await game.until(() => (model().getRecentlyChat()?.index ?? 0) > last, 'the new history');
  expect(lines()).toEqual(kept);

  const flood = (count: number) => model().pushChat({ id: 9, channel: WORLD, content: `${count}`, date: 1 });
  for (let count = 1; count <= 25; count++) flood(count);
  game.frames(2);
  model().resetBlockPlayers([9], false);
  expect(lines().slice(kept.length)).toEqual(Array.from({ length: 20 }, (_, at) => `${at + 6}`));
  flood(26);
  model().resetBlockPlayers([9], true);
  game.frames(2);
  expect(lines()).toEqual(kept);
});

test('a refused blacklist does not hold up the chat; what blacklisted players said goes when it comes', async () => {
  await login();
  talk('听不见', {}, 41);
  resetGame();
  game.player.world.cuts.push({ module: Friends.MODULE, command: Friends.GET_BLACKS, at: 'refusal' });
  await game.enter();
  await game.pass(1500);
  expect(lines().at(-1)).toBe('听不见');
  await game.until(() => !lines().includes('听不见'), 'the blacklist');
  expect(lines().length).toBeGreaterThan(0);
});

test('lines of the guild that come while the history of the other channels is refused stay', async () => {
  await login();
  resetGame();
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.GET_CHAT_RECORD, at: 'refusal' });
  await game.enter();
  await game.pass(1000);
  talk('帮里的话', { ...speakerOf(game.player), channel: CORPS });
  await game.until(() => lines().length > 0, 'the history');
  expect(lines(CORPS).at(-1)).toBe('帮里的话');
});

test('a history that is refused for good costs no line, neither in its own channels nor in the guild’s', async () => {
  await login();
  resetGame();
  const { getChatRecord } = ChatNetCmd.prototype;
  vi.spyOn(ChatNetCmd.prototype, 'getChatRecord').mockImplementation(async function (this: ChatNetCmd, target) {
    if (target === ChatTargetType.CORPS) return getChatRecord.call(this, target);
    await TimeWaitFor.WaitForMS(10_000);
    return undefined;
  });
  await game.enter();
  await game.pass(5000);
  talk('世上的话');
  await game.pass(10_000);
  talk('帮里的话', { ...speakerOf(game.player), channel: CORPS });
  await game.pass(15_000);
  expect([lines()[0], lines(CORPS).at(-1)]).toEqual(['世上的话', '帮里的话']);
});

test('a mention is jumped to; new lines leave the reader there, and a button leads down to them', async () => {
  await login();
  talk('@少侠 请留步', { chat2Other: { id: game.player.id } });
  for (let count = 0; count < 15; count++) talk('路过');
  await game.pass(200);
  await openChat();
  game.tap('有人@我');
  await game.pass(500);
  const list = nodeOf('lineList', VList);
  const { y } = list.scrollOffset;
  expect(y).toBeLessThan(list.scrollMaxOffset.y - 500);
  talk('又一句');
  await game.pass(200);
  expect([list.scrollOffset.y, game.sees('有人@我'), lines().at(-1)]).toEqual([y, false, '又一句']);
  game.tap('有新消息');
  await game.pass(500);
  expect([list.scrollOffset.y, game.sees('有新消息')]).toEqual([list.scrollMaxOffset.y, false]);
});

test('notices run over the banner in turn and stand in their channels; cards and claimed ones go to their feature', async () => {
  await login();
  const banner = () => game.sees('PostMsgUI') && nodeOf('PostMsgUI/descHTML', SuperText).text;
  const claimed: number[] = [];
  ChatReg.ins.claimNotices([2], ({ id }) => claimed.push(id));
  announce(game.player.world, 2, {});
  game.player.push(Idx.MODULE, Idx.PUSH_POST, { id: -1, contentTxt: '<b>停服</b>维护' });
  game.player.push(Idx.MODULE, Idx.PUSH_POST, { id: -1, contentTxt: '维护结束' });
  talk('', { type: ChatType.SPAR, params: { id: 7 } });
  talk('', { type: ChatType.SPAR_FINISH, params: { id: '7', isWin: true } });
  await game.until(() => banner() === '<b>停服</b>维护', 'the first notice');
  await game.pass(100);
  expect([claimed, lines(SYSTEM1).slice(-2)]).toEqual([[2], ['停服维护', '维护结束']]);
  expect(model().getChannelData(WORLD).at(-1)?.source).toMatchObject({ type: 'SPAR_FINISH', params: { isWin: true } });
  await game.until(() => banner() === '维护结束', 'the second');
  await game.untilGone('PostMsgUI');
});

test('a notice waits while a finished task is told, and goes on after it', async () => {
  await login();
  game.player.push(Idx.MODULE, Idx.PUSH_POST, { id: -1, contentTxt: '停服维护' });
  await game.untilSeen('PostMsgUI');
  const text = game.node('PostMsgUI/descHTML');
  await game.pass(1000);
  game.player.tell('SIGN');
  await game.untilSeen('BannerMsgUI');
  await game.pass(200);
  const { x } = text;
  await game.pass(500);
  expect([game.sees('BannerMsgUI'), text.x]).toEqual([true, x]);
  await game.until(() => text.x < x, 'the notice to go on');

  // What may stay open for hours doesn't keep it, or all notices of that time would wait.
  RewardListScene.openTips([{ type: 'ITEM', code: 1001, amount: 2 }]);
  await game.untilSeen('RewardListScene');
  await game.pass(200);
  const { x: before } = text;
  await game.pass(500);
  expect([game.sees('RewardListScene'), text.x < before]).toEqual([true, true]);
});

test('a line flies; held, its sender can be hidden, and does not fly again', async () => {
  await login();
  App.gui.getLayerByName(LayerType.UI_UP)?.addChildLast(createView(BarrageView, 'BarrageView'));
  talk('好剑法');
  await game.pass(3000);
  game.hold('BarrageBullet', 700);
  await game.tapWhenSeen('屏蔽弹幕');
  talk('还是我');
  await game.pass(3000);
  expect(game.sees('BarrageBullet')).toBe(false);
  talk('换我了', {}, 6);
  await game.untilSeen('楚归云：换我了');
});
