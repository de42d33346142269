import type { BaseRewardParser } from './BaseRewardParser';
import { CostSO } from './CostSO';
import type { CostSOs } from './CostSOs';

type Words = (thing: BaseRewardParser) => string;

const ICON_SIZE = 40;
const times: Words = ({ amount }) => `×${amount}`;

/** A price as rich text for a question: the icon of each thing, then "×" and the amount, or other `words`. */
export function costMarkup(costs: CostSO | CostSOs | undefined, words = times): string {
  return thingsMarkup(costs instanceof CostSO ? [costs.parser] : costs?.parserList, words);
}

/** The same for parsers, such as those of the server's records. */
export function thingsMarkup(things: readonly (BaseRewardParser | undefined)[] | undefined, words = times): string {
  const icon = (name: string) => `<img src='${name}' width=${ICON_SIZE} height=${ICON_SIZE} />`;
  return (things ?? [])
    .map((thing) => (thing ? icon(thing.getShowImg(ICON_SIZE, ICON_SIZE)) + words(thing) : ''))
    .join('');
}
