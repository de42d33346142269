import { rows } from '#tables/core/TableWriter';
import { LotteryThemeOddConfigLO } from '#tables/lottery/LotteryThemeOddConfigLO';
import { firstStarId, type MartialArt } from '../martialArts/martialArts';
import { MOVES } from '../martialArts/moves';
import { COMPANIONS } from '../pet/companions';
import { artReward, artsOfStar, CAMPS, GREAT_ARTS } from './pools';

/** Rewards that share a chance evenly. The local world draws by these rows, and the first group is its guarantee. */
type Group = readonly [name: string, odd: number, rewards: readonly string[]];

const grouped = (themeId: string, groups: readonly Group[]) =>
  groups.map(([name, odd, rewards]) => ({
    themeId,
    name,
    odd,
    rews: rewards.join(','),
    pros: rewards.map(() => odd / rewards.length),
  }));

/** The pools whose window lists reward by reward have one row. */
function inOneRow(themeId: string, groups: readonly Group[]) {
  const all = grouped(themeId, groups);
  return { themeId, odd: 1, rews: all.map(({ rews }) => rews).join(','), pros: all.flatMap(({ pros }) => pros) };
}

function arts(isWanted: (art: MartialArt) => boolean, great = GREAT_ARTS): Group[] {
  const of = (some: readonly MartialArt[]) => some.filter(isWanted).map(artReward);
  return [
    ['绝学功法', 0.012, of(great)],
    ['五星功法', 0.07, of(artsOfStar(5))],
    ['四星功法', 0.288, of(artsOfStar(4))],
    ['三星功法', 0.5, of(artsOfStar(3))],
    ['修炼之资', 0.13, ['2_1102_10', '2_1924_1']],
  ];
}

const moves = (quality: number) => MOVES.flatMap((each) => (each.quality === quality ? `1000_${each.id}_1` : []));
const any = () => true;
const companions = (quality: number) =>
  COMPANIONS.flatMap((each) => (each.quality === quality ? `103_${each.id}_1` : []));

const [greatArts, ...otherArts] = grouped('MARTIAL_ARTS', arts(any));
const dragon = GREAT_ARTS.filter(({ name }) => name === '苍龙出海');

const ODDS = [
  { ...greatArts, spFilter: { LEVEL_30: [firstStarId(34)] } },
  ...otherArts,
  ...grouped('MARTIAL_ARTS_DRAGON', arts(any, dragon)),
  inOneRow('MARTIAL_ARTS_WISH', arts(any)),
  ...CAMPS.map((camp) =>
    inOneRow(
      `MARTIAL_ARTS_${camp}`,
      arts(({ type }) => type === camp),
    ),
  ),
  ...grouped('ZHAO_SHI', [
    ['无上心法', 0.03, moves(5)],
    ['上乘心法', 0.12, moves(4)],
    ['中乘心法', 0.35, moves(3)],
    ['入门心法', 0.5, moves(2)],
  ]),
  ...grouped('PET_LOTTERY', [
    ['无双侠客', 0.03, companions(5)],
    ['传奇侠客', 0.12, companions(4)],
    ['卓越侠客', 0.2, companions(3)],
    ['优秀侠客', 0.3, companions(2)],
    ['寻常侠客', 0.35, companions(1)],
  ]),
];

export default rows(
  LotteryThemeOddConfigLO,
  ODDS.map((row, index) => ({ id: index + 1, ...row })),
);
