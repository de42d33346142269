import type { TrunkPlan } from '../tasks/plans';
import { firstStarId } from './martialArts';

const card = (artId: number) => `209_${firstStarId(artId)}_1`;
const guide = (param: string) => ({
  template: 'MartialArtsDeployGuide',
  templateComplete: 'MartialArtsDeployBackGuide',
  param,
});

const mainSlots = (level: number, complete: number, rewards: string): TrunkPlan => ({
  level,
  text: `上阵${complete}门功法`,
  counts: 'MARTIAL_ARTS_DEPLOY',
  complete,
  go: 'MARTIAL_ARTS_MAIN_DEPLOY',
  rewards,
  guide: guide('ALL'),
});

/** Each task brings the card that the next slot needs. */
export const trunk: TrunkPlan[] = [
  mainSlots(2, 2, `${card(2)},2_1102_10`),
  mainSlots(5, 3, `${card(27)},${card(13)},2_1102_20`),
  {
    level: 8,
    text: '上阵1门轻功',
    counts: 'MARTIAL_ARTS_ASSIST_DEPLOY',
    go: 'MARTIAL_ARTS_ASSIST_DEPLOY',
    rewards: card(29),
    guide: guide('QING_GONG'),
  },
  mainSlots(13, 4, card(7)),
  mainSlots(24, 5, '2_1902_2,2_1102_150'),
];
