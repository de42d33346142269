import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { PurchaseState } from '#features/activity/gift/PurchaseState';
import { type LimitGift, LimitGiftParser } from '#features/gifts/limit/LimitGiftParser';
import { buyLimitedGift, isEndless } from '#features/gifts/limit/limitedGifts';
import { openActivity } from '#features/lottery/common/openActivity';
import { priceText } from '#features/payment/price';
import { App } from '#framework/App';
import type { BannerLook } from '#model/cell/ActivityBanner';
import { followOwned } from '#model/followOwned';
import type { RewardSO } from '#model/reward/RewardSO';
import { BoxRewardConfigLO } from '#tables/item/BoxRewardConfigLO';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { RichManCookViewH } from './RichManCookView.h';

const MOST_INGREDIENTS = 5;

/** Dishes are cooked of what an event gives, and eaten for what is in them. They are the goods of a shop of limited gifts. */
@component('RichManCookView')
export class RichManCookView extends RichManCookViewH {
  private dishId: number | undefined;

  override regView(): void {
    super.regView();
    followOwned(this, this.redraw);
  }

  override onShow(): void {
    this.addClick(this.cookBtn, this.cook);
    this.steamImg.getComponent(Animation)?.play();
  }

  override onHide(): void {
    this.dishId = undefined;
  }

  override onSelectShow(uiId: string, look?: BannerLook): void {
    super.onSelectShow(uiId, look);
    this.menuPanel.scrollToLeft();
    if (!this.parser) App.tips.toast('活动已结束');
  }

  protected override redraw(): void {
    const { parser, dish } = this;
    if (!parser || !dish) return;
    this.banner.show({ ...this.look, endTime: parser.endTime });
    this.menuBox.show([...parser.newServiceGiftLos()], (item, each) =>
      item.show(each, each.id === dish.id, () => this.choose(each)),
    );
    this.showDish(parser, dish);
  }

  private get parser(): LimitGiftParser | undefined {
    return openActivity(this.uiId, LimitGiftParser);
  }

  private get dish(): LimitGift | undefined {
    const dishes = this.parser?.newServiceGiftLos() ?? [];
    return dishes.find(({ id }) => id === this.dishId) ?? dishes[0];
  }

  private choose({ id }: LimitGift): void {
    this.dishId = id;
    this.redraw();
  }

  private showDish(parser: LimitGiftParser, dish: LimitGift): void {
    const ingredients = dish.costItems?.list ?? [];
    const found = ingredients.filter(({ parser: thing }) => thing?.checkCost()).length;
    const state = parser.getState(dish.id);
    this.dishImg.skin = dish.costShowIcon;
    this.rawBox.show(ingredients.slice(0, MOST_INGREDIENTS), (item, cost) => item.show(cost));
    this.dishTF.text = dish.name;
    this.proTF.text = ingredients.length > 0 ? `${found}/${ingredients.length}` : '';
    this.preRewBox.array = contentsOf(dish.rewards?.item1st);
    this.limitTF.text = isEndless(parser, dish)
      ? '出锅可得'
      : `出锅可得（还可烹饪${parser.dailyResidueTimes(dish.id)}次）`;
    this.cookBtn.text = state === PurchaseState.CHARGE ? priceText(dish.chargeId) : '烹饪';
    this.cookBtn.gray = state === PurchaseState.SOLD_OUT;
    this.cookRedImg.visible = state === PurchaseState.FREE;
  }

  private cook(): void {
    const { parser, dish } = this;
    if (!parser || !dish) return;
    const state = parser.getState(dish.id);
    if (state === PurchaseState.SOLD_OUT) App.tips.toast('已经烹饪过了');
    else if (state === PurchaseState.COST && !dish.costItems?.isEnough()) App.tips.toast('缺少食材~');
    else buyLimitedGift(parser, dish);
  }
}

/** What is in a chest that opens by itself; nothing for any other thing. */
function contentsOf(yielded: RewardSO | undefined) {
  const item = yielded?.type === 'ITEM' ? ItemConfigLO.get(yielded.code) : undefined;
  if (item?.useType !== 'BOX') return [];
  return BoxRewardConfigLO.getMulti(['itemContent'], [item.useContent]).flatMap(({ rewards }) => rewards?.list ?? []);
}
