import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitScroll } from '#ui/layout/bind';
import { image, repeat, scroll, title } from '#ui/layout/pieces';
import { allChances } from '../odds';
import { oddsGroupOf } from '../view/OddsGroup';
import { WishLotteryOddItem } from '../view/WishLotteryOddItem';
import { type GiftChoice, giftChoices } from './scoreGifts';

const MartialArtsLotteryPoolTypeItemH = bind(
  oddsGroupOf(() => WishLotteryOddItem),
  { typeImg: image('', { wtop: 12, wright: 32, w: 48, h: 48 }) },
);

/** What a draw from one type may bring. */
@component('MartialArtsLotteryPoolTypeItem')
export class MartialArtsLotteryPoolTypeItem extends MartialArtsLotteryPoolTypeItemH {
  show({ preview }: GiftChoice): void {
    const type = MartialArtsTypeConfigLO.get(preview.type);
    this.typeImg.skin = type?.icon ?? '';
    this.showGroup(type?.name ?? '', '', allChances(preview));
  }
}

const MartialArtsLotteryPoolTypeWinH = bind(CBaseWin, {
  titleTF: title('奖励预览'),
  panel: scroll({ grow: false }, { groupBox: repeat(() => MartialArtsLotteryPoolTypeItem, { w: 560, gap: 8 }) }),
});

/** What points can bring, type by type. */
@component('MartialArtsLotteryPoolTypeWin')
export class MartialArtsLotteryPoolTypeWin extends MartialArtsLotteryPoolTypeWinH {
  override onRefresh(scoreType: string): void {
    this.groupBox.show(giftChoices(scoreType), (group, choice) => group.show(choice));
    fitScroll(this.node, this.panel, 840);
  }
}
