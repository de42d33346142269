import type { ConditionName } from '#framework/ConditionType';
import { onReset } from '#framework/modules/singletons';
import type { ConditionParser, ConditionParsers } from './ConditionParser';
import { playerConditions } from './playerConditions';

const entered = new Map<string, ConditionParser>();
onReset(() => entered.clear());

export function conditionParserOf(type: string): ConditionParser | undefined {
  const isOfPlayer = Object.hasOwn(playerConditions, type);
  return isOfPlayer ? playerConditions[type as ConditionName] : entered.get(type);
}

export function enterConditions(parsers: ConditionParsers): void {
  for (const [type, parser] of Object.entries(parsers)) {
    if (conditionParserOf(type)) throw new Error(`Two features answer for conditions of the type ${type}`);
    entered.set(type, parser);
  }
}
