import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { LineupRoleSelectWin } from './view/role/LineupRoleSelectWin';

export const hints: Hints = {
  windows: { LineupRoleSelectWin: journey('main', () => void LineupRoleSelectWin.openUI()) },
};
