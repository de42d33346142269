import { component } from '#engine/scene/ClassRegistry';
import { CARD_SIZE, type ChatCard } from '#features/chat/ChatReg';
import type { ChatEntry, ChatRecord } from '#features/chat/records';
import { App } from '#framework/App';
import { isSameId } from '#framework/isSameId';
import { PlayerModule } from '#model/player/PlayerModule';
import { CutAKnifeConfigLO } from '#tables/smallEvents/CutAKnifeConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { box, image, richText } from '#ui/layout/pieces';
import { type BargainCard, cardOf, stateByTime } from '../bargainRules';
import { CardState } from '../CardState';
import { CutAKnifeModule } from '../CutAKnifeModule';
import { CutAKnifeMsg } from '../CutAKnifeMsg';
import { CutAKnifeNetCmd } from '../CutAKnifeNetCmd';
import { CutAknifeHelprScene } from './CutAknifeHelprScene';

const PLEA = '在下于黑市觅得心仪宝贝，现和老板火热砍价中，就差少侠这一刀了！';

const CutAKnifeCardViewH = bind(
  CBaseView,
  {
    bgImg: image('ui_banner_orange', { x: 0, y: 0, ...CARD_SIZE }),
    emblemImg: image('ui_emblem_sparkling-sabre', { x: -148, y: 0, w: 104, h: 104 }),
    paperImg: image(LookPicture.card, { x: 56, y: 0, w: 296, h: 152, stretch: true }),
    descHtml: richText('', { x: 56, y: 0, w: 264, size: TypeSize.small, align: 'left' }),
    clickCardBox: box({ x: 0, y: 0, ...CARD_SIZE }),
  },
  CARD_SIZE,
);

/** A bargain in the chat. A tap cuts its price; a grey card says why it can't. */
@component('CutAKnifeCardView')
export class CutAKnifeCardView extends CutAKnifeCardViewH implements ChatCard {
  private message: ChatRecord | undefined;

  override regView(): void {
    this.regViewFun(CutAKnifeModule.ins, CutAKnifeMsg.CUT_A_KNIFE_HELP, this.refresh);
  }

  override onShow(): void {
    this.addClick(this.clickCardBox, this.onClcik, true);
    this.refresh();
  }

  setData({ source }: ChatEntry): void {
    this.message = source;
    this.refresh();
  }

  private refresh(): void {
    if (!this.message) return;
    const card = cardOf(this.message);
    const state = CutAKnifeModule.ins.getState(card);
    // The link keeps its colour.
    this.bgImg.gray = this.emblemImg.gray = this.paperImg.gray = state !== CardState.CAN_HELP;
    this.descHtml.text = PLEA + (isOwn(card) ? '' : CutAKnifeModule.ins.getDescByState(state));
  }

  private onClcik(): void {
    const { message } = this;
    if (!message) return;
    const card = cardOf(message);
    if (isOwn(card)) App.tips.toast('不能帮助自己砍价哦~');
    else if (!CutAKnifeConfigLO.has(card.activityId)) App.tips.toast('无法参加此活动');
    else if (stateByTime(card) !== CardState.CAN_HELP) {
      App.tips.toast('砍价已过期');
      this.refresh();
    } else CutAKnifeNetCmd.ins.helpCut(card, (result) => CutAknifeHelprScene.openUI(message, result));
  }
}

function isOwn({ ownerId }: BargainCard): boolean {
  return isSameId(ownerId, PlayerModule.ins.id);
}
