import { component } from '#engine/scene/ClassRegistry';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { CostSO } from '#model/reward/CostSO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { AuctionGoodsVo } from '../AuctionGoodsVo';

const ICON_SIZE = 40;
const FADED = { size: TypeSize.small, color: Look.fadedInk };

const AuctionItemBgH = bind(
  CBaseView,
  {
    bgImg: image(LookPicture.card, { x: 0, y: 0, w: 560, h: 96, stretch: true }),
    nameTF: label('', { x: -256, y: 16, w: 240, align: 'left' }),
    buyerTF: label('', { ...FADED, x: -256, y: -20, w: 240, align: 'left' }),
    iconImg: image('', { x: 16, y: 0, w: ICON_SIZE, h: ICON_SIZE }),
    amountTF: label('', { x: 44, y: 0, w: 88, align: 'left' }),
    dateTF: label('', { ...FADED, x: 256, y: 0, w: 120, align: 'right' }),
  },
  { w: 560, h: 96 },
);

/** One line of the record: what went to whom, for how much and when. */
@component('AuctionItemBg')
export class AuctionItemBg extends AuctionItemBgH {
  setData(goods: AuctionGoodsVo, index: number): void {
    const { belong } = goods;
    const time = belong ? goods.dealTime : goods.endTime;
    const currency = belong && CostSO.CreateSO(goods.basePrice)?.parser;
    this.bgImg.visible = index % 2 === 1;
    this.nameTF.text = goods.getReward()?.parser?.getName() ?? '';
    this.buyerTF.text = belong?.name ?? '无人出价';
    this.iconImg.skin = currency?.getShowImg(ICON_SIZE, ICON_SIZE) ?? '';
    this.amountTF.text = belong ? `${goods.curPrice.amount}` : '流拍';
    this.dateTF.text = time ? DateUtil.getLastOnLineTime(time, TimerMgr.time) : '已过期';
  }
}
