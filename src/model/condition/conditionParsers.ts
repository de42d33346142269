import type { ConditionParser } from './ConditionParser';
import { featureConditions } from './featureConditions';
import { growthConditions } from './growthConditions';
import { modeConditions } from './modeConditions';
import { playerConditions } from './playerConditions';

/** The parser of every condition type. */
export function conditionParsers(): Readonly<Record<string, ConditionParser>> {
  return { ...playerConditions, ...modeConditions, ...growthConditions, ...featureConditions };
}
