import { Bool, Float, Int, list, Text, table, UInt8 } from '../core/table';

/** The skills of battles. */
export const HSkillConfigLO = table('HSkillConfigLO', {
  id: Text,
  /** NORMAL, DEFEND, PASSIVE or empty. */
  skillType: Text,
  isPhsy: Bool,
  /** One presentation id, or a list "camp_campLevel:id,…". */
  skillEffect: Text,
  /** ms */
  cd: Int,
  initcd: Int,
  /** Below 1: a share of the caster's maximum MP. */
  costMp: Float,
  /** The cost at which a cast has strength 1. */
  standardMp: Float,
  addMp: Float,
  addAnger: Float,
  weight: Int,
  priority: Int,
  /** Horizontal and vertical reach. */
  range: list(Float),
  selectChainId: Text,
  effectChainIds: list(Text),
  /** The cast interrupts its targets. */
  suspendTarget: Bool,
  notBeBreak: Bool,
  /** Whether hits interrupt: 0 never, 1 always, 2 as the presentation data says. */
  breakOther: UInt8,
  /** Start effects, buffs and views find the skill by this; on a martial art's skill it is the art's id. */
  tag: Text,
  /** ms added to the end of the cast. */
  delayAfter: Int,
  /** Trigger rate that players read. */
  odd: Text,
});
