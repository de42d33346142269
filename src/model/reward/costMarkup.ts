import { CostSO } from './CostSO';
import type { CostSOs } from './CostSOs';

const ICON_SIZE = 40;

/** A price for the rich text of a question: the icon of each thing, "×" and the amount. */
export function costMarkup(costs: CostSO | CostSOs | undefined): string {
  const parsers = costs instanceof CostSO ? [costs.parser] : (costs?.parserList ?? []);
  const icon = (name: string) => `<img src='${name}' width=${ICON_SIZE} height=${ICON_SIZE} />`;
  return parsers.map((cost) => (cost ? `${icon(cost.getShowImg(ICON_SIZE, ICON_SIZE))}×${cost.amount}` : '')).join('');
}
