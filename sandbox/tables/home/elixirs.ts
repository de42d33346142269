import { fruits } from './crops';

export const ELIXIR_GROUPS = ['疗伤', '养气', '奇方'];

/** Recipes by their group: what comes out, and what goes in. */
export const ELIXIRS = [
  {
    group: 1,
    level: 1,
    minutes: 10,
    makes: '2_1001',
    yields: [3, 5],
    takes: `${fruits(1, 6)}`,
    desc: '止血生肌，行走江湖必备。',
  },
  {
    group: 1,
    level: 4,
    minutes: 30,
    makes: '2_1002',
    yields: [2, 4],
    takes: `${fruits(1, 8)},${fruits(2, 4)}`,
    desc: '以百花晨露调成，清而不寒。',
  },
  {
    group: 1,
    level: 9,
    minutes: 120,
    makes: '2_1003',
    yields: [1, 2],
    takes: `${fruits(3, 4)},${fruits(4, 3)}`,
    desc: '一丹下腹，起死回生。',
  },
  {
    group: 2,
    level: 2,
    minutes: 20,
    makes: '2_13122',
    yields: [2, 4],
    takes: `${fruits(2, 5)},2_62002_4`,
    desc: '洗去浊骨，脱胎换质。',
  },
  {
    group: 2,
    level: 6,
    minutes: 60,
    makes: '2_13121',
    yields: [10, 16],
    takes: `${fruits(2, 6)},2_62002_10`,
    desc: '与侠客对饮，情义渐深。',
  },
  {
    group: 3,
    level: 8,
    minutes: 180,
    makes: '2_1302',
    yields: [1, 2],
    takes: `${fruits(4, 4)},${fruits(5, 2)}`,
    desc: '古方残卷所载，药性莫测。',
  },
  {
    group: 3,
    level: 12,
    minutes: 360,
    makes: '2_13124',
    yields: [1, 3],
    takes: `${fruits(5, 4)},${fruits(6, 3)}`,
    desc: '以魂养玉，以玉唤魂。',
  },
] as const;
