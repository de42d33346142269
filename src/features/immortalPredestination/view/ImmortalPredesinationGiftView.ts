import { component } from '#engine/scene/ClassRegistry';
import { GiftRow } from '#features/activity/gift/GiftRow';
import { commonGiftRow } from '#features/gifts/common/commonGifts';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, list } from '#ui/layout/pieces';
import { heldGifts } from '../predestination';
import { ImmortalPredestinationWin } from './ImmortalPredestinationWin';
import { PredestinationTab } from './PredestinationTab';

const PAID_GIFTS = 2;

const GiftViewH = bind(PredestinationTab, {
  giftList: list(() => GiftRow),
  countTF: label('', { fill: true, h: 88, size: TypeSize.large, color: Look.cinnabar }),
});

/** One free gift and two paid ones. */
@component('ImmortalPredesinationGiftView')
export class ImmortalPredesinationGiftView extends GiftViewH {
  protected override fill(): void {
    const parser = heldGifts();
    if (!parser) return;
    const gifts = parser.giftLos();
    const free = gifts.filter(({ chargeId }) => !chargeId).slice(-1);
    const paid = gifts.filter(({ chargeId }) => chargeId).slice(0, PAID_GIFTS);
    this.banner.show({
      title: '仙家厚赠',
      slogan: '瑶池开宴，有缘者得',
      color: 'orange',
      emblem: 'peach',
      bestReward: paid.at(-1)?.rewards?.item1st,
      endTime: parser.endTime,
      onEnd: () => ImmortalPredestinationWin.closeUI(),
    });
    this.giftList.array = [...free, ...paid].map((gift) => commonGiftRow(parser, gift));
    this.countTF.text = `本期已购买${parser.content.periodProgress ?? 0}次`;
  }
}
