import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { CorpsNoticeMgr } from './CorpsNoticeMgr';

export const hints: Hints = {
  journeys: [journey('CORPS_EXPEDITION', '一键集结')],
  holdings: () => ({ call: CorpsNoticeMgr.ins.coolTime('GUARD') }),
};
