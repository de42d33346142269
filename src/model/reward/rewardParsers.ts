import type { BaseRewardParser } from './BaseRewardParser';
import type { RewardType } from './RewardType';

export type RewardParserClass = new () => BaseRewardParser;

const parsers = new Map<string, RewardParserClass>();

/** Registers the parser class of a reward type. */
export function rewardParser(type: RewardType) {
  return (cls: RewardParserClass): void => {
    const known = parsers.get(type.name);
    if (known) throw new Error(`rewardParser: ${type.name} has the parser ${known.name} and gets ${cls.name}`);
    parsers.set(type.name, cls);
  };
}

export function rewardParserOf(typeName: string): RewardParserClass | undefined {
  return parsers.get(typeName);
}
