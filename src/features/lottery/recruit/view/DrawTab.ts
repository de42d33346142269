import type { Node } from '#engine/scene/Node';
import { watchActivities } from '#features/activity/watchActivities';
import { AdvertisementModule } from '#features/advertisement/AdvertisementModule';
import { BagModule } from '#model/bag/BagModule';
import { BagMsg } from '#model/bag/BagMsg';
import { CBaseView } from '#ui/base/CBaseView';
import { LotteryModule } from '../LotteryModule';
import { LotteryMsg } from '../LotteryMsg';
import { type Act, Suspense } from './Suspense';

/** Base of the tabs of the hub: a picture with controls over it, which make way while a draw's effect runs. */
export class DrawTab extends CBaseView {
  declare containerBox: Node;
  declare coverBox?: Node;
  readonly #suspense = new Suspense();
  /** A tab that another has replaced goes on running, unseen. */
  #isSelected = false;

  override onInit(): void {
    if (this.coverBox) this.addClick(this.coverBox, () => this.#suspense.end());
  }

  override regView(): void {
    this.regViewFun(LotteryModule.ins, [LotteryMsg.LOTTERY_UPDATE, LotteryMsg.LOTTERY_FREE_AMOUNT], this.refresh);
    this.regViewFun(AdvertisementModule.ins, AdvertisementModule.ADVERTISEMENT_TIMES_UPDATE, this.refresh);
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.refresh);
    watchActivities(this, this.refresh);
  }

  onUpdate(): void {
    this.#isSelected = true;
    this.refresh();
  }

  onHideView(): void {
    this.#isSelected = false;
    this.#suspense.end();
  }

  override onHide(): void {
    this.onHideView();
  }

  protected get isSelected(): boolean {
    return this.#isSelected;
  }

  protected refresh(): void {
    if (this.#isSelected) this.updateView();
  }

  protected updateView(): void {}

  /** Plays an effect in the tab's own picture. A tap ends it, and so does leaving the tab. */
  protected playEffect(acts: readonly Act[], leadMs: number, onEnd: () => void): void {
    this.#suspense.play(acts, leadMs, () => {
      this.#showControls(true);
      onEnd();
    });
    this.#showControls(false);
  }

  #showControls(isShown: boolean): void {
    this.containerBox.visible = isShown;
    if (this.coverBox) this.coverBox.visible = !isShown;
  }
}
