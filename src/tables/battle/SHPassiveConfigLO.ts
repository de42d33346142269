import { Bool, Float, Int, list, Text, table } from '../core/table';

export const SHPassiveConfigLO = table('SHPassiveConfigLO', {
  id: Text,
  type: Text,
  phases: list(Text),
  /** How often it may fire. */
  times: Int,
  /** ms */
  cd: Int,
  /** Whether it fires at most once a cast. */
  skillOnce: Bool,
  priority: Int,
  content: Text,
  /** 0: always. */
  pro: Float,
  /** Only for skill effects with this tag. */
  validEffectTag: Text,
  /** Only for skills of this kind of martial art. */
  validType: Text,
  /** The passive works for the player unit of the side. */
  effectPlayer: Bool,
  effectId: Text,
});
