import { component } from '#engine/scene/ClassRegistry';
import { ChatModule } from '#features/chat/ChatModule';
import { ChatReg } from '#features/chat/ChatReg';
import { ClientChannelType } from '#features/chat/ClientChannelType';
import { ChatWin } from '#features/chat/view/ChatWin';
import { ActivityNoticeCardItem, type GuildCall } from '#features/guild/ActivityNoticeCardItem';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { TimerMgr } from '#framework/time/TimerMgr';
import type { Sample } from '../Sample';

const callOf = (flag: string, emblem: string, isOpen: boolean): GuildCall => ({
  flag,
  emblem,
  textOf: (place) => `帮派挑战赛：\n速速集合，随我一起攻破敌方${place}据点`,
  isOpen: () => isOpen,
  follow: () => {},
});

@component('OpenCall')
class OpenCall extends ActivityNoticeCardItem {
  static override readonly summons = callOf('#OPEN#', 'ui_emblem_crossed-swords', true);
}

@component('ClosedCall')
class ClosedCall extends ActivityNoticeCardItem {
  static override readonly summons = callOf('#CLOSED#', 'ui_emblem_crossed-swords', false);
}

/** The guild gathers: one call that can be followed, and one that comes too late. */
export const sample: Sample = async ({ login }) => {
  await login();
  const speaker = { id: 7, name: '燕归来', level: 124, photoId: 1, frameId: 3, bubbles: 2, boundary: 6 };
  for (const card of [OpenCall, ClosedCall]) {
    const { flag } = card.summons;
    ChatReg.ins.regFlagCard(flag, card);
    const content = `${flag}虎牢关`;
    ChatModule.ins.pushChat({ ...speaker, channel: ClientChannelType.CORPS, content, date: TimerMgr.time });
  }
  await TimeWaitFor.WaitForMS(300);
  ChatWin.openUI(ClientChannelType.CORPS);
};
