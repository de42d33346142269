import { component } from '#engine/scene/ClassRegistry';
import { CARD_SIZE, type ChatCard } from '#features/chat/ChatReg';
import { type ChatEntry, ChatType } from '#features/chat/records';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { SparModule } from '../SparModule';
import { SparFinishCardItem } from './SparFinishCardItem';
import { SparInviteCardItem } from './SparInviteCardItem';

const SparCardItemH = bind(
  CBaseView,
  {
    newCard: view(() => SparInviteCardItem, { x: 0, y: 0 }),
    finishCard: view(() => SparFinishCardItem, { x: 0, y: 0 }),
  },
  CARD_SIZE,
);

/** A spar in the chat: the invitation, which turns into its result. */
@component('SparCardItem')
export class SparCardItem extends SparCardItemH implements ChatCard {
  private entry: ChatEntry | undefined;

  static wordsOf({ source }: ChatEntry): string {
    return source.type === ChatType.SPAR ? '摆下擂台，诚邀切磋' : '切磋已分胜负';
  }

  override regView(): void {
    this.regViewFun(SparModule.ins, [SparModule.UPDATE_INFO, SparModule.DRAW_REWARD], this.draw);
  }

  setData(entry: ChatEntry): void {
    this.entry = entry;
    this.draw();
  }

  private draw(): void {
    if (!this.entry) return;
    const { source } = this.entry;
    const isFinished = source.type === ChatType.SPAR_FINISH;
    this.newCard.visible = !isFinished;
    this.finishCard.visible = isFinished;
    if (isFinished) this.finishCard.setData(source);
    else this.newCard.setData(source);
  }
}
