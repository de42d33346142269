import type { MartialArtsVoData } from './MartialArtsVoData';

/** The lowest level of this many highest cards is shared with all others. */
const TOGETHER_CARDS = 5;

/** The levels of all cards, on which the cap and the together level rest. */
export class CardLevels {
  /** The highest first. */
  private sorted: number[] | undefined;
  private sharedLevel: number | undefined;
  /** The together level with which the fight powers were worked out. */
  private settledLevel = 1;

  constructor(private readonly cards: () => readonly MartialArtsVoData[]) {}

  /** The highest first. */
  get all(): readonly number[] {
    this.sorted ??= levelsOf(this.cards());
    return this.sorted;
  }

  /** Cards below it grow as if they had it. */
  get together(): number {
    this.sharedLevel ??=
      levelsOf(this.cards().filter((card) => !card.isAssist()))
        .slice(0, TOGETHER_CARDS)
        .at(-1) ?? 1;
    return this.sharedLevel;
  }

  /** A card came, went or grew. */
  forget(): void {
    this.sorted = this.sharedLevel = undefined;
  }

  /** Whether the together level has moved since this was last asked. */
  settle(): boolean {
    this.forget();
    if (this.together === this.settledLevel) return false;
    this.settledLevel = this.together;
    return true;
  }
}

function levelsOf(cards: readonly MartialArtsVoData[]): number[] {
  return cards.map((card) => card.level).sort((a, b) => b - a);
}
