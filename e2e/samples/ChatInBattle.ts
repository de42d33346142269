import { ChatModule } from '#features/chat/ChatModule';
import { App } from '#framework/App';
import { TimerMgr } from '#framework/time/TimerMgr';
import type { Sample } from '../Sample';
import { sample as battle } from './RoundBattle';

/** Bullets and the banner over a battle. */
export const sample: Sample = async (stage) => {
  await battle(stage);
  ChatModule.ins.onRecivePost({
    id: 1,
    content: { player: [{ name: '唐小满' }], rewards: [{ type: 'ITEM', code: 1401, amount: 10 }] },
  });
  for (const [index, content] of ['好剑法！', '这一招我也想学', '押左边赢'].entries()) {
    const record = { id: 7, name: '燕归来', channel: 1, type: 'NORMAL', content, date: TimerMgr.time };
    App.timer.once(1000 + index * 400, null, () => ChatModule.ins.pushChat(record));
  }
};
