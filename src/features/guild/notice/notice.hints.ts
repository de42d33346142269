import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = { journeys: [journey('CORPS_EXPEDITION', '一键集结')] };
