import type { TableRow } from '#tables/core/TableRow';
import type { EvilValleyBlockConfigLO } from '#tables/evilValley/EvilValleyBlockConfigLO';
import { EvilValleyStarConditionConfigLO } from '#tables/evilValley/EvilValleyStarConditionConfigLO';
import type { EvilValleyChapterVoData } from './EvilValleyChapterVoData';
import { EvilValleyModule } from './EvilValleyModule';

const VICTORY = { id: 0, desc: '战斗胜利' };

/** One enemy of a chapter. New login data bring new objects: views keep the id. */
export class EvilValleyBlockVoData {
  constructor(
    readonly lo: TableRow<typeof EvilValleyBlockConfigLO>,
    readonly chapter: EvilValleyChapterVoData,
    /** The enemy before this one in the same chapter. */
    readonly prev: EvilValleyBlockVoData | undefined,
  ) {}

  get id(): number {
    return this.lo.id;
  }

  get name(): string {
    return this.lo.name;
  }

  get star(): number {
    return EvilValleyModule.ins.getBlockStar(this.id);
  }

  /** One for the victory and one for each condition. */
  get totalStar(): number {
    return 1 + (this.lo.conditions?.length ?? 0);
  }

  get complete(): boolean {
    return this.star >= this.totalStar;
  }

  get pass(): boolean {
    return this.star > 0;
  }

  /** Whether it is open within its chapter, which may be locked itself. */
  get unlock(): boolean {
    return !this.prev || this.prev.pass;
  }

  get isBoss(): boolean {
    return this.chapter.blocks.at(-1) === this;
  }

  /** What earns its stars, and whether it was met. */
  get goals(): { text: string; isMet: boolean }[] {
    const met = EvilValleyModule.ins.getBlockConditionList(this.id);
    const further = (this.lo.conditions ?? []).flatMap((id) => EvilValleyStarConditionConfigLO.get(id) ?? []);
    return [VICTORY, ...further].map((row) => ({
      text: row.desc,
      isMet: row === VICTORY ? this.pass : met.includes(row.id),
    }));
  }

  /** What a victory earns with the stars that are held. */
  getStarRewards() {
    const { oneStarReward, twoStarReward, threeStarReward } = this.lo;
    const rewards = this.star === 2 ? twoStarReward : this.star === 3 ? threeStarReward : oneStarReward;
    return rewards?.list ?? [];
  }
}
