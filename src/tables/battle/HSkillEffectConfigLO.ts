import { Int, Text, table } from '../core/table';

/** What skills do to a target. */
export const HSkillEffectConfigLO = table('HSkillEffectConfigLO', {
  id: Text,
  type: Text,
  content: Text,
  tag: Text,
  /** Targets other than the skill's own. */
  selectChainId: Text,
  /** Above 0: how many times a cast it works. */
  effectTimes: Int,
});
