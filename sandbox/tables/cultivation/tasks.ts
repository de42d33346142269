import { starId } from '../martialArts/martialArts';
import type { DailyPlan, TrunkPlan } from '../tasks/plans';
import { reach } from '../tasks/road';

const level = 30;
const guide = (template: string) => ({ template, templateComplete: 'MartialArtsUpgradBackGuide' });

/**
 * Only a card of six stars can be cultivated, so the main line gives some. A deployed card of the same art keeps a new
 * one out: of two great arts, a newcomer has rarely deployed both.
 */
export const trunk: TrunkPlan[] = [
  reach(level, [26, 25].map((id) => `209_${starId(id, 6)}_1`).join()),
  {
    level,
    text: '换上1门六星功法',
    counts: 'MARTIAL_ARTS_DEPLOYED_STAR:6',
    go: 'MARTIAL_ARTS_MAIN_DEPLOY',
    rewards: '1011_1_7,1011_3_1',
    guide: { template: 'MartialArtsDeployReplaceGuide', templateComplete: 'MartialArtsDeployBackGuide', param: '6' },
  },
  {
    level,
    text: '六星功法提升3级',
    counts: 'STAR_6_LEVEL_UP',
    complete: 3,
    go: 'MARTIAL_ARTS_ENTER',
    guide: { ...guide('MartialArtsZhidingStarUpgradGuide'), param: '6' },
  },
  {
    level,
    text: '镶嵌1份潜修素材',
    counts: 'CULTIVATE_MATERIAL',
    go: 'MARTIAL_ARTS_ENTER',
    guide: guide('MartialArtsCultivateGuide'),
  },
  {
    level: level + 1,
    text: '合成1份潜修素材',
    counts: 'CULTIVATE_COMPOSE',
    go: 'MARTIAL_ARTS_ENTER',
    guide: guide('MartialArtsCultivateComposeGuide'),
  },
];

export const weekly: DailyPlan[] = [
  {
    text: '镶嵌2份潜修素材',
    counts: 'CULTIVATE_MATERIAL',
    complete: 2,
    go: 'MARTIAL_ARTS_ENTER',
    rewards: '1011_1_20,1011_3_10,2_1923_20',
  },
];

export const daily: DailyPlan[] = [
  {
    text: '推演心法1次',
    counts: 'ZHAOSHI_UP_LV',
    go: 'MARTIAL_ARTS_ZHAOSHI_HANDBOOK',
    rewards: '1011_1_5,1011_3_3,2_1921_20',
  },
];
