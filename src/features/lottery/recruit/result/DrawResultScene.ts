import type { Button } from '#engine/controls/Button';
import { TouchInput } from '#engine/input/TouchInput';
import type { Node } from '#engine/scene/Node';
import type { Label } from '#engine/text/Label';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { BagModule } from '#model/bag/BagModule';
import { BagMsg } from '#model/bag/BagMsg';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { CBaseScene } from '#ui/base/CBaseScene';
import type { NXImage } from '#ui/widgets/NXImage';
import { LotteryModule } from '../LotteryModule';
import { LotteryMsg } from '../LotteryMsg';
import { LotteryNetCmd } from '../LotteryNetCmd';
import { Deal, type DealtCard } from './Deal';

/** Base of the scenes that show what was drawn. While the cards are dealt, a tap deals them at once. */
export class DrawResultScene extends CBaseScene {
  declare headBox: Node;
  declare btnBox: Node;
  declare backBtn: Button;
  declare coverBox: Node;
  declare rewardBox: Node;
  declare iconImg: NXImage;
  declare amountTF: Label;
  readonly #deal = new Deal();
  #cards: readonly DealtCard[] = [];

  /** The scene is filled a frame later, and no button may be seen in it before. */
  override onOpen(): void {
    this.skip();
    this.#showCover(true);
  }

  override regView(): void {
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.showPrice);
    this.regViewFun(LotteryModule.ins, LotteryMsg.LOTTERY_UPDATE, this.showPrice);
  }

  override get newsBelow(): Node {
    return this.headBox;
  }

  override onShow(): void {
    this.addClick(this.backBtn, this.closeSelf);
    this.addClick(this.coverBox, this.skip);
  }

  /** Under the back button lies one that draws, which a second tap must not press. */
  override onClose(): void {
    TouchInput.ins.dropSecondTap();
  }

  override onHide(): void {
    this.skip();
    for (const { node } of this.#cards) node.visible = false;
    LotteryNetCmd.ins.resultStands();
  }

  /** Shows what drawing again costs. */
  protected showPrice(): void {}

  protected skip(): void {
    this.#deal.end();
  }

  /** Shows what came beside the draws. */
  protected showGift(gift: RewardRecord | undefined): void {
    this.rewardBox.visible = !!gift;
    this.iconImg.skin = (gift && RewardModel.ins.getClientParser(gift)?.getShowImg(120, 120)) ?? '';
    this.amountTF.text = `×${StringUtil.num2Wan(gift?.amount ?? 0)}`;
  }

  #showCover(isCovered: boolean): void {
    this.coverBox.visible = isCovered;
    this.btnBox.visible = !isCovered;
    // A player who taps to see the cards sooner doesn't want to pay for others with the next tap.
    if (!isCovered) TouchInput.ins.dropSecondTap();
  }

  /** `onStand` runs once, also when the scene is closed or given the next result before. */
  protected deal(cards: readonly DealtCard[], sound: string, onStand?: () => void): void {
    this.#cards = cards;
    this.showPrice();
    App.audio.playEffect(sound);
    this.#deal.play(cards, () => {
      this.#showCover(false);
      LotteryNetCmd.ins.resultStands();
      onStand?.();
    });
  }
}

/** Gives each card an entry, hides those that get none, and returns the others. */
export function fillCards<Card extends { visible: boolean }, Entry>(
  cards: readonly Card[],
  entries: readonly Entry[],
  fill: (card: Card, entry: Entry) => void,
): Card[] {
  for (const [index, card] of cards.entries()) {
    const entry = entries[index];
    card.visible = entry !== undefined;
    if (entry !== undefined) fill(card, entry);
  }
  return cards.slice(0, entries.length);
}
