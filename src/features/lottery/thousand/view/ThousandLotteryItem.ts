import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { backed, box, button, image, label, view } from '#ui/layout/pieces';
import { HeroLotteryEffectItem } from '../../recruit/result/HeroLotteryEffectItem';
import { ThousandLotteryParser } from '../ThousandLotteryParser';
import { ThousandLotteryTenWin } from './ThousandLotteryTenWin';

const CARD = { x: 0, y: 60, w: 168, h: 236 };

const ThousandLotteryItemH = bind(
  CBaseView,
  {
    emptyImg: backed(
      box(CARD, { emblemImg: image('ui_emblem_scroll-unfurled', { x: 0, y: 0, w: 112, h: 112 }) }),
      'lottery_card_back',
    ),
    cardBox: view(() => HeroLotteryEffectItem, { x: 0, y: CARD.y, scale: 1.1 }),
    detailBtn: box(
      { x: 0, y: 44, w: CARD.w, h: 272 },
      { detailTF: label('点击查看全部', { x: 0, y: -124, size: TypeSize.small, color: Look.jade }) },
    ),
    lotteryBtn: button('抽取', { x: 0, y: -144, w: 168, h: 72, main: true }),
  },
  { w: 176, h: 368 },
);

/** One slot of a round: empty, or the best card of what was drawn into it. */
@component('ThousandLotteryItem')
export class ThousandLotteryItem extends ThousandLotteryItemH {
  private slot = 0;

  override onShow(): void {
    this.addClick(this.lotteryBtn, this.use);
    this.addClick(this.emptyImg, this.use);
    this.addClick(this.detailBtn, this.showAll);
  }

  setData(parser: ThousandLotteryParser, slot: number): void {
    const [best] = parser.getShowMartial(slot);
    this.slot = slot;
    this.emptyImg.visible = !best;
    this.cardBox.visible = this.detailBtn.visible = !!best;
    this.lotteryBtn.text = best ? '领取' : '抽取';
    this.lotteryBtn.gray = !!best && !parser.curTaskState();
    if (!best) return;
    this.cardBox.setData(best);
    this.cardBox.setAniAlpha(255);
  }

  private use(): void {
    ThousandLotteryParser.entered()?.useSlot(this.slot);
  }

  private showAll(): void {
    const drawn = ThousandLotteryParser.entered()?.drawListByIndex(this.slot);
    if (drawn?.length) ThousandLotteryTenWin.openUI(drawn);
  }
}
