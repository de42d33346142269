import type { RewardRecord } from '#model/reward/RewardRecord';

/** The `toRank` of a band without end. */
const OPEN_END = -1;

/** A band of ranks that earn the same. */
export class RankTitleData {
  toRank = OPEN_END;

  constructor(
    /** The first rank; the spelling is that of every caller. */
    readonly formRank: number,
    readonly rewards: readonly RewardRecord[],
    private readonly name?: string,
  ) {}

  /** One of the first three places alone has a medal. */
  get isImg(): boolean {
    return this.formRank === this.toRank && this.formRank <= 3;
  }

  /** The medal's picture, or the ranks in words. */
  get title(): string {
    const { formRank, toRank, name } = this;
    if (this.isImg) return `img_ph_icon_no${formRank}`;
    if (name) return name;
    if (toRank === OPEN_END) return `${formRank}+`;
    return formRank === toRank ? `${formRank}` : `${formRank}-${toRank}`;
  }

  contains(rank: number): boolean {
    return rank >= this.formRank && (this.toRank === OPEN_END || rank <= this.toRank);
  }
}
