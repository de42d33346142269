import { onReset } from '#framework/singletons';
import type { ConditionParser } from './ConditionParser';
import { playerConditions } from './playerConditions';

type ConditionParsers = Readonly<Record<string, ConditionParser>>;

const entered = new Map<string, ConditionParser>();
onReset(() => entered.clear());

export function conditionParserOf(type: string): ConditionParser | undefined {
  return entered.get(type) ?? (Object.hasOwn(playerConditions, type) ? playerConditions[type] : undefined);
}

export function enterConditions(parsers: ConditionParsers): void {
  for (const [type, parser] of Object.entries(parsers)) {
    if (conditionParserOf(type)) throw new Error(`Two features answer for conditions of the type ${type}`);
    entered.set(type, parser);
  }
}
