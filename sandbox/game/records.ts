import { RewardTypeCode } from '#tables/core/RewardTypeCode';

/** One thing given, as the client writes it into the model that keeps it. */
export interface RewardResult {
  _cls_: 'reward.model.RewardResult';
  type: string;
  code: number;
  amount: number;
  mail: boolean;
  contents: unknown;
  source: string;
}

export interface CostItemResult {
  _cls_: 'cost.model.CostItemResult';
  type: string;
  code: number;
  amount: number;
  contents: unknown;
}

export interface CostAndReward {
  _cls_: 'cost.model.CostAndReward';
  costs: CostItemResult[];
  rewards: RewardResult[];
}

export interface Amount {
  type: string;
  code: number;
  amount: number;
}

export const items = (code: number, amount: number): Amount => ({ type: 'ITEM', code, amount });

interface Thing {
  /** Name or number of the reward type. */
  type: string | number;
  code: number;
  amount: number;
}

/** Costs or rewards as text of the tables ("0_1_100,2_1001_3"), as a column of theirs, or written out. */
export type Things = string | Thing | readonly Thing[] | { readonly list: readonly Thing[] } | undefined;

export function amountsOf(things: Things, times = 1): Amount[] {
  if (!things) return [];
  if (typeof things === 'string') return amountsOf(things.split(',').map(thingOf), times);
  // The client's own lists, when both run in one process.
  if ('list' in things) return amountsOf(things.list, times);
  return ([things].flat() as Thing[]).map(({ type, code, amount }) => {
    const name = typeof type === 'number' ? RewardTypeCode[type] : type;
    if (!name) throw new Error(`Sandbox: a price names the reward type ${type}, which does not exist`);
    return { type: name, code, amount: amount * times };
  });
}

/** Adds up the amounts of like things, so that each is there once. */
export function merged(things: readonly Amount[]): Amount[] {
  const sums = new Map<string, Amount>();
  for (const { type, code, amount } of things) {
    const sum = sums.get(`${type}_${code}`) ?? { type, code, amount: 0 };
    sum.amount += amount;
    sums.set(`${type}_${code}`, sum);
  }
  return [...sums.values()];
}

function thingOf(text: string): Thing {
  const [type = 0, code = 0, amount = 0] = text.split('_').map(Number);
  return { type, code, amount };
}

const RECORDS = /^(reward\.model\.RewardResult|cost\.model\.(CostItemResult|CostAndReward(Vo)?))$/;

/**
 * Gives a class to a plain record that holds others, as the client looks for records only in contents that name one.
 * Each tells a new total, and the last one stands: so what was taken goes ahead of what was given.
 */
export function creditable(content: unknown): unknown {
  if (typeof content !== 'object' || content === null || Array.isArray(content) || '_cls_' in content) return content;
  const fields = Object.entries(content);
  if (!fields.some(([, value]) => RECORDS.test(classIn(value)))) return content;
  const isCost = ([, value]: [string, unknown]) => classIn(value) === 'cost.model.CostItemResult';
  const ordered = [...fields.filter(isCost), ...fields.filter((field) => !isCost(field))];
  return { _cls_: 'model.Content', ...Object.fromEntries(ordered) };
}

/** The class that a record names, or the first record in a list. */
const classIn = (value: unknown): string => (Array.isArray(value) ? value[0] : value)?._cls_ ?? '';

/** The envelope of every reply. */
export function result(code: number, content: unknown = null): object {
  return { _cls_: 'model.Result', code, content };
}
