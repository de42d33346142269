import type { BattleMAInfoVo } from '#battle/sim/data/BattleInitInfo';
import type { AttrValue } from '#model/attribute/AttrValue';
import { MartialArtsHandBookMgr } from '../handbook/MartialArtsHandBookMgr';
import { battleSkillsOf } from './battleSkills';
import type { MartialArtsModule } from './MartialArtsModule';
import type { MartialArtsVoData } from './MartialArtsVoData';
import type { SkillRow } from './rows/rowTypes';
import { mergeSkillMaps, skillRows } from './skillMaps';

/** What the deployed cards give the player, worked out once and kept until `forget`. */
export class LineupPower {
  private keptAttrs: readonly AttrValue[] | undefined;
  private keptAddFight: number | undefined;
  private keptBattleSkills: BattleMAInfoVo[] | undefined;
  private keptSkills: readonly SkillRow[] | undefined;

  constructor(private readonly model: MartialArtsModule) {}

  attrs(): readonly AttrValue[] {
    this.keptAttrs ??= this.attrsWith(this.model.deployedCards());
    return this.keptAttrs;
  }

  /** What the martial arts give with these cards in the slots. The resonance is always that of the deployed ones. */
  attrsWith(cards: readonly MartialArtsVoData[]): AttrValue[] {
    const handbook = MartialArtsHandBookMgr.ins;
    return [
      ...cards.flatMap((card) => card.getTotalAttrs()),
      ...(cards.length > 0 ? [...handbook.masteryTotalAttrs(), ...handbook.resonanceAttrs()] : []),
      ...(this.model.curEquipSmeltLo?.fixedValues ?? []),
    ];
  }

  /** The fight power that the main slots have beside their attributes. */
  addFight(): number {
    this.keptAddFight ??= this.mainSlots().reduce((sum, { card }) => sum + card.calcAddFight(), 0);
    return this.keptAddFight;
  }

  /** Every skill: of the cards and their moves, of mastery and of resonance. */
  skills(): readonly SkillRow[] {
    const handbook = MartialArtsHandBookMgr.ins;
    this.keptSkills ??= skillRows(
      mergeSkillMaps([
        ...this.model.deployedCards().map((card) => card.getLineupSkillMap()),
        handbook.masteryTotalSkillMap(),
        handbook.resonancTotalSkillMap(),
      ]),
    );
    return this.keptSkills;
  }

  /** What the player casts in the idle battle. */
  battleSkills(): BattleMAInfoVo[] {
    this.keptBattleSkills ??= battleSkillsOf(this.mainSlots());
    return this.keptBattleSkills;
  }

  forget(): void {
    this.keptAttrs = this.keptAddFight = undefined;
    this.forgetSkills();
  }

  forgetSkills(): void {
    this.keptBattleSkills = this.keptSkills = undefined;
  }

  private mainSlots() {
    return this.model.filledSlots(this.model.mainSlot2Id);
  }
}
