import type { PassiveDefinition } from '../PassiveDefinition';
import { params } from '../PassiveParams';
import type { SHPassiveCondition } from '../SHPassiveCondition';
import type { SHPassiveEffectType } from '../SHPassiveEffectType';

/** A kind of passive in one line: what it does, what its content holds, and what has to hold, tested in that order. */
export function passive(
  effect: SHPassiveEffectType,
  content = '',
  ...conditions: SHPassiveCondition[]
): PassiveDefinition {
  return { effect, content: params(content), conditions };
}
