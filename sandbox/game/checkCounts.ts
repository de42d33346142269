import { ErrorCode } from './errorCodes';
import { refuse } from './feature';

/** What commands call the number of times that a thing is to be done: one number, a list, or one for each thing. */
const COUNTS = [
  ...['amount', 'count', 'num', 'times', 'costNum', 'itemNums'],
  ...['choice', 'fruit2Amount', 'gifts', 'items', 'levelUpMap', 'useItems'],
];
const MOST_AT_ONCE = 1_000_000;

const isCount = (value: unknown) => Number.isInteger(value) && Number(value) >= 1 && Number(value) <= MOST_AT_ONCE;
const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** Refuses texts, fractions, negative and huge counts: they would pay the player, or exhaust the memory. */
export function checkCounts(args: unknown): void {
  if (!isObject(args)) return;
  for (const [name, value] of Object.entries(args)) {
    if (COUNTS.includes(name)) {
      const counts = isObject(value) ? Object.values(value) : [value ?? 1];
      if (!counts.every(isCount)) refuse(ErrorCode.NOT_ENOUGH);
    } else if (Array.isArray(value)) {
      value.forEach(checkCounts);
    }
  }
}
