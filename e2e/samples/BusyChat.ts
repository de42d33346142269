import { ChatModule } from '#features/chat/ChatModule';
import { ChatWin } from '#features/chat/view/ChatWin';
import { App } from '#framework/App';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { TimerMgr } from '#framework/time/TimerMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import type { Sample } from '../Sample';

const SPEAKERS = [
  { id: 7, name: '燕归来', level: 124, photoId: 1, frameId: 3, bubbles: 2, boundary: 6 },
  { id: 8, name: '醉卧沙场君莫笑', level: 66, photoId: 2, frameId: 1, bubbles: 1, titleId: 2 },
  { id: 9, name: '苏幕遮', level: 9, photoId: 3, frameId: 2, bubbles: 3, boundary: 1 },
];
const TALK = [
  '$10',
  '昨夜西风凋碧树，独上高楼，望尽天涯路。衣带渐宽终不悔，为伊消得人憔悴。众里寻他千百度，蓦然回首，那人却在灯火阑珊处。',
  '好',
  '有没有人一起押镖？',
  '#B23A2E今晚攻城，都来！',
  '哈哈哈哈$12$12',
];

/** Everybody talks at once, the player too. A mention waits above, and one more line comes after five seconds. */
export const sample: Sample = async ({ login }) => {
  await login();
  const { id, name } = PlayerModule.ins;
  const own = { id, name, level: 120, bubbles: 2, photoId: 1, frameId: 2, boundary: 7 };
  const say = (speaker: object, content: string, mentioned?: typeof id) =>
    ChatModule.ins.pushChat({
      ...speaker,
      type: 'NORMAL',
      channel: 1,
      content,
      date: TimerMgr.time,
      chat2Other: mentioned ? { id: mentioned } : null,
    });
  say(SPEAKERS[0] ?? own, `@${name} 少侠好身手`, id);
  for (const [index, content] of TALK.entries()) say(SPEAKERS[index % SPEAKERS.length] ?? own, content);
  say(own, '诸位好');
  say(own, '初来贵宝地，还请各位前辈多多指点，日后江湖相见，定当请诸位喝上一杯');
  await TimeWaitFor.WaitForMS(300);
  ChatWin.openUI(1);
  App.timer.once(5000, null, () => say(SPEAKERS[2] ?? own, '又来一位'));
};
