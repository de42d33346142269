import { component } from '#engine/scene/ClassRegistry';
import { RebateTag } from '#features/activity/gift/RebateTag';
import { watchActivities } from '#features/activity/watchActivities';
import { priceText } from '#features/payment/price';
import { UiId } from '#framework/UiId';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import type { RewardSO } from '#model/reward/RewardSO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, box, button, image, repeat, richText, title, view } from '#ui/layout/pieces';
import type { TabLooks } from '#ui/widgets/tabs/TabItem';
import { PriceTabs } from '../../view/PriceTabs';
import { CustomGiftChoice } from '../CustomGiftChoice';
import type { CustomGiftData } from '../CustomGiftData';
import { CustomGiftParser } from '../CustomGiftParser';
import { CustomGiftChoiceSlot, type Slot } from './CustomGiftChoiceSlot';
import { CustomGiftChoiceWin } from './CustomGiftChoiceWin';

const TAB_LOOKS: TabLooks = {
  selected: { skin: 'img_zxlb_anniu01', color: '#723726', stroke: '#fff09d' },
  plain: { skin: 'img_zxlb_anniu02', color: '#eacca7', stroke: '#592b1e' },
};

const GAP = 8;
/** The width of this many rewards. */
const rowOf = (count: number) => count * (110 + GAP) - GAP;

const CustomGiftWinH = bind(CBaseWin, {
  headView: windowHead(UiId.CUSTOM_GIFT),
  banner: view(() => ActivityBanner, { fill: true }),
  packBox: backed(
    box(
      { w: 560, h: 432 },
      {
        glowImg: image('ui_guang', { x: 0, y: 0, w: 520, h: 300 }),
        nameTF: title('', { x: 0, y: 168, w: 288, size: 44, color: Look.cinnabar }),
        rebateTag: view(() => RebateTag, { wright: 24, wtop: 16 }),
        rewardsBox: repeat(() => CustomGiftChoiceSlot, {
          flow: 'grid',
          x: 0,
          y: 0,
          w: rowOf(4),
          scale: 1.1,
          gap: GAP,
          justify: 'center',
        }),
        descHTML: richText('', { x: 0, y: -168, w: 512, color: Look.fadedInk, align: 'center' }),
      },
    ),
    LookPicture.card,
  ),
  tabs: view(() => PriceTabs),
  buyBtn: button(' ', { w: 256, main: true }),
});

const priceOf = (pack: CustomGiftData) => (pack.isFree ? '免费' : priceText(pack.chargeId));

function slotOf(pack: CustomGiftData, entry: CustomGiftChoice | RewardSO): Slot {
  if (!(entry instanceof CustomGiftChoice)) return { reward: entry, hasTips: true };
  const reward = entry.choiceLO?.reward;
  if (pack.remainCount === 0) return { reward, hasTips: true };
  return { reward, hasTips: false, canSwap: true, onTap: () => CustomGiftChoiceWin.openUI(pack.id) };
}

/** The packs with picks, one at a time. */
@component('CustomGiftWin')
export class CustomGiftWin extends CustomGiftWinH {
  private packId = 0;

  override regView(): void {
    watchActivities(this, this.updateView);
  }

  override onRefresh(): void {
    this.addClick(this.buyBtn, this.buy);
    this.onSelect(0);
  }

  /** The first, while no other is selected. */
  private get pack(): CustomGiftData | undefined {
    const manager = CustomGiftParser.current?.manager;
    return manager?.getGift(this.packId) ?? manager?.getGifts()[0];
  }

  private onSelect(packId: number): void {
    this.packId = packId;
    this.updateView();
  }

  private updateView(): void {
    const { pack } = this;
    if (!pack) {
      this.closeSelf();
      return;
    }
    this.banner.show({
      title: '随心百宝',
      slogan: '缺什么，便挑什么',
      color: 'purple',
      emblem: 'open-treasure-chest',
      endTime: CustomGiftParser.current?.endTime,
      onEnd: () => this.closeSelf(),
    });
    const tabOf = (each: CustomGiftData) => ({
      text: priceOf(each),
      isSelected: each === pack,
      hasDot: each.isFree && each.canBuy,
      onSelect: () => this.onSelect(each.id),
    });
    this.tabs.show(pack.mgr.getGifts().map(tabOf), TAB_LOOKS);
    const rewards = pack.getViewRewards();
    this.rewardsBox.show(rewards, (slot, entry) => slot.setData(slotOf(pack, entry)));
    this.nameTF.text = pack.config.name;
    this.rebateTag.text = pack.config.rebate;
    this.descHTML.text = pack.config.desc;
    this.buyBtn.text = pack.remainCount > 0 ? priceOf(pack) : '已售罄';
    this.buyBtn.gray = pack.remainCount === 0;
  }

  private buy(): void {
    const { pack } = this;
    pack?.mgr.buy(pack);
  }
}
