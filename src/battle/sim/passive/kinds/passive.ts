import type { PassiveDefinition } from '../PassiveDefinition';
import { params } from '../PassiveParams';
import type { SHPassiveCondition } from '../SHPassiveCondition';
import type { SHPassiveEffectType } from '../SHPassiveEffectType';

/** Creates a kind of passive from its effect, its content's format, and its conditions in the order of their check. */
export function passive(
  effect: SHPassiveEffectType,
  content = '',
  ...conditions: SHPassiveCondition[]
): PassiveDefinition {
  return { effect, content: params(content), conditions };
}
