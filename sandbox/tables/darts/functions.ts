import { ui } from '../../functions/ui';
import { OPENING_LEVEL as level, TICKET } from './weapons';

const currencyTypes = [`2_${TICKET}_true`, '0_1_true'];

export default [
  ui('WEAPON', '暗器', {
    emblem: 'shuriken',
    level,
    box: 'CULTIVATE_ENTER',
    unlock: true,
    linkRedPointID: 'DARTS_ENTER',
  }),
  ui('WEAPON_SEIKO', '暗器|强化', { emblem: 'anvil', level, sort: 1, linkRedPointID: 'DARTS_SEIKO' }),
  ui('WEAPON_DEPLOY', '暗器|装配', { emblem: 'thrown-daggers', level, sort: 2 }),
  ui('WEAPON_HANDBOOK', '暗器|图鉴', { emblem: 'open-book', level, sort: 3, linkRedPointID: 'DARTS_HANDBOOK' }),
  ui('WEAPON_COMPOSITE', '暗器|合成', { emblem: 'cauldron', level, sort: 4, linkRedPointID: 'DARTS_COMPOSITE' }),
  ui('WEAPON_LOTTERY', '淬炼', {
    emblem: 'anvil-impact',
    level,
    box: 'LOTTERY',
    sort: 40,
    linkRedPointID: 'DARTS_LOTTERY',
    currencyTypes,
  }),
];
