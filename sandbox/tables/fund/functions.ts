import { levelOf } from '#sandbox/functions/levels';
import { ui } from '../../functions/ui';
import { FUNDS } from './funds';

const firstOfEachChain = FUNDS.filter(({ after }) => !after);

export default [
  ui('FUND', '基金', { emblem: 'two-coins', type: 'RIGHT_IN', sort: 15 }),
  ui('FUND_LIST', '基金', { emblem: 'two-coins', level: levelOf('FUND'), box: 'WELFARE_BOX', sort: 70 }),
  ui('LOULAN_DAILY_REWARD', '商队馈赠', { level: levelOf('LOULAN_BOX') }),
  ...firstOfEachChain.map(({ clientType, title, emblem, level, box }, index) =>
    ui(clientType, title, {
      // A pass shares its event's tabs: the event itself has the emblem.
      emblem: title.endsWith('|战令') ? 'tied-scroll' : emblem,
      level,
      sort: 30 + index,
      ...(box && { box }),
      ...(clientType === 'FUND_CLIMB' && { type: 'LEFT_IN', sort: 305 }),
    }),
  ),
];
