import { expect, test } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { ChatModule } from '../ChatModule';
import { ClientChannelType } from '../ClientChannelType';
import { ChatItemPool } from './ChatItemPool';
import { ChatroomWin } from './ChatroomWin';
import { ChatScrollList } from './ChatScrollList';

const { WORLD } = ClientChannelType;
const lineCount = () => ChatModule.ins.getChannelData(WORLD).length;

async function openRoom(): Promise<ChatScrollList> {
  await game.login({ stages: ['veteran'] });
  await game.until(() => lineCount() > 0, 'the history');
  for (let count = 0; count < 30; count++) {
    ChatModule.ins.pushChat({ id: 9, channel: WORLD, content: '剑'.repeat(1 + count), date: game.player.world.now() });
    game.frames();
  }
  ChatroomWin.openUI();
  await game.untilSeen('ChatroomWin/ChatLineItem');
  return game.node('scrollList').getComponent(ChatScrollList) ?? expect.unreachable();
}

test('the list stops at both ends, finds a far chat, and keeps only the lines near the view', async () => {
  const list = await openRoom();
  const oldest = lineCount() - 1;
  list.scrollBy('next', 1);
  expect([list.isBottom, list.findChat(0)?.bottom, list.findChat(oldest)]).toEqual([true, list.viewBottom, undefined]);

  list.scrollTo(20);
  await game.pass(800);
  expect(list.findChat(20)?.bottom).toBeCloseTo(list.viewBottom);

  list.scrollToY(-100_000);
  expect([list.isTop, list.findChat(0)]).toEqual([true, undefined]);
  expect(list.findChat(oldest)?.top).toBeCloseTo(list.viewTop);
  expect(ChatItemPool.ins.size()).toBeLessThan(12);

  ChatroomWin.closeUI();
  await game.until(() => ChatItemPool.ins.size() === 0, 'the lines to go back');
});

test('a fling glides on and comes to rest', async () => {
  const list = await openRoom();
  await game.pass(500);
  const { x, y } = middleOnScreen(list.node);
  TouchInput.ins.start(x, y);
  game.frames();
  TouchInput.ins.move(x, y - 20);
  TouchInput.ins.end(x, y - 20);
  await game.pass(4000);
  const rest = list.offset;
  await game.pass(200);
  expect([rest < -200, list.offset]).toEqual([true, rest]);
});
