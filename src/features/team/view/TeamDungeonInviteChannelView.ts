import { component } from '#engine/scene/ClassRegistry';
import { ChatNetCmd } from '#features/chat/ChatNetCmd';
import type { ChatType } from '#features/chat/records';
import { ChannelTips } from '#features/chat/view/ChannelTips';
import { App } from '#framework/App';

/** What a recruit card says; all of it travels as text. */
export interface RecruitCard {
  type: ChatType;
  difficulty: number;
  /** The order of a bounty, or the level of the tower. */
  singleId: number;
  teamId: number;
}

const PAUSE_SECONDS = 5;

/** Where a captain can look for members. Both modes share the pause after a card. */
@component('TeamDungeonInviteChannelView')
export class TeamDungeonInviteChannelView extends ChannelTips {
  protected readonly hint = '招募侠士';
  private readonly sentAt = new Map<number, number>();
  private card: (() => RecruitCard | undefined) | undefined;

  /** The card is made when a channel is chosen. */
  setData(card: () => RecruitCard | undefined): void {
    this.card = card;
  }

  protected share(channelId: number): void {
    const seconds = Math.floor((App.timer.currTimer - (this.sentAt.get(channelId) ?? Number.NEGATIVE_INFINITY)) / 1000);
    const card = this.card?.();
    if (seconds < PAUSE_SECONDS) App.tips.toast(`请${PAUSE_SECONDS - seconds}秒后再试`);
    if (seconds < PAUSE_SECONDS || !card) return;
    const { type, ...params } = card;
    const texts = Object.fromEntries(Object.entries(params).map(([key, value]) => [key, `${value}`]));
    this.sentAt.set(channelId, App.timer.currTimer);
    ChatNetCmd.ins.sendCardMsg(type, channelId, texts, () => App.tips.toast('邀请已发出'));
  }
}
