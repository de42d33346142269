import type { TableRow } from '#tables/core/TableRow';
import { ChoiceRewardGroupConfigLO } from '#tables/gifts/ChoiceRewardGroupConfigLO';
import type { CustomGiftData } from './CustomGiftData';

export type ChoiceReward = TableRow<typeof ChoiceRewardGroupConfigLO>;

/** One group of a pack, of which the player picks one reward. */
export class CustomGiftChoice {
  /** What the player has done since the last save. */
  private unsaved: { pick: ChoiceReward | undefined } | undefined;

  constructor(
    private readonly gift: CustomGiftData,
    readonly groupId: number,
    /** Its place among the groups of its pack. */
    private readonly place: number,
  ) {}

  get choiceLO(): ChoiceReward | undefined {
    if (this.unsaved) return this.unsaved.pick;
    const saved = this.gift.vo?.choiceRewardIds?.[this.place];
    return saved === undefined ? undefined : ChoiceRewardGroupConfigLO.get(saved);
  }

  getLos(): readonly ChoiceReward[] {
    return ChoiceRewardGroupConfigLO.getMulti(['group'], [this.groupId]);
  }

  /** Picking the same reward again takes the choice back. */
  choice(reward: ChoiceReward): void {
    this.unsaved = { pick: reward.id === this.choiceLO?.id ? undefined : reward };
  }

  /** Goes back to the saved pick. */
  clearChoice(): void {
    this.unsaved = undefined;
  }
}
