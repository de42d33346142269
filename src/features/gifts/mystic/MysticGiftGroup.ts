import type { Id } from '#framework/requests/Commands';
import type { MysticGiftVo } from './MysticGiftVo';

/** The packs of one type that are on offer. They are either a chain, sold one after the other, or a choice. */
export class MysticGiftGroup {
  readonly pack: string;
  readonly uiGroup: number;
  readonly entryUIID: string;
  private readonly gifts: MysticGiftVo[];

  constructor(first: MysticGiftVo) {
    this.pack = first.config.type;
    this.uiGroup = first.config.uiGroup;
    this.entryUIID = first.config.giftUIType;
    this.gifts = [first];
  }

  addGift(gift: MysticGiftVo): void {
    this.gifts.push(gift);
  }

  getEndTime(): number {
    return Math.max(...this.gifts.map(({ endTime }) => endTime));
  }

  /** What the player can choose from now. Of a chain that is the pack before which no other stands. */
  getOffers(): readonly MysticGiftVo[] {
    if (!this.gifts.some(({ isNest }) => isNest)) return this.gifts;
    const isHeld = (configId: number) => this.gifts.some(({ config }) => config.id === configId);
    return this.gifts.filter(({ config }) => !isHeld(config.lastGfitId)).slice(0, 1);
  }

  /** The chosen one while it is on offer, or else the first of the dearest. */
  getCurrentGift(chosenId: Id | undefined): MysticGiftVo | undefined {
    const offers = this.getOffers();
    const highest = Math.max(...offers.map(({ chargeMoney }) => chargeMoney));
    return (
      offers.find(({ onlyId }) => onlyId === chosenId) ?? offers.find(({ chargeMoney }) => chargeMoney === highest)
    );
  }
}
