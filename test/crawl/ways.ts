import { App } from '#framework/App';
import type { Sample } from '../../e2e/Sample';
import { HINTS } from '../hints';
import { journey, type Way } from './journey';

const samples = import.meta.glob<Sample>('/e2e/samples/*.ts', { import: 'sample' });

/** Plays a sample of the browser run, then taps. */
function bySample(name: string, ...taps: string[]): Way {
  const play = async () => {
    const sample = await samples[`/e2e/samples/${name}.ts`]?.();
    if (!sample) throw new Error(`There is no sample ${name}`);
    void sample({ root: App.gui.uiRoot, login: async () => {} });
  };
  return journey('main', play, ...taps);
}

/** Those with a sample of their name. */
const SAMPLED = [
  'AutoBattleResultWin',
  'BattleVictoryScene',
  'BoundaryUpgradeScene',
  'CommonViewMonsterWin',
  'CreateRoleScene',
  'DebugRewardWin',
  'DebugWin',
  'DifficultyRatingTips',
  'EquipCompareWin',
  'EquipEmptyView',
  'EquipEnterBtn',
  'EquipmentWashResultWin',
  'FightChangeScene',
  'FigureResultWin',
  'GroupFightingFirstStageRewTips',
  'HotUpdateScene',
  'ItemBoxOpenWin',
  'ItemGainTipsWin',
  'ItemUseWin',
  'MainLineMaxQualityDetailTips',
  'MartialArtsCampAttrDetailTips',
  'MartialArtsEquipRewardDetailWin',
  'MartialArtsStyleListWin',
  'OfflineIdleRewardWin',
  'PlotScene',
  'RoleUnlockWin',
  'StoryComicScene',
];

/** To the windows that have no UI id: the features' own, and what a sample of the browser run shows already. */
export const WAYS: Readonly<Record<string, Way>> = {
  ...Object.fromEntries(SAMPLED.map((name) => [name, bySample(name)])),
  AuctionToFaceWin: bySample('AuctionEntrance'),
  BattleBuffDetailView: bySample('BattleBuffTips'),
  CutAKnifeShareWin: bySample('BargainShare'),
  LineupDragList: bySample('Lineup', 'settingBtn'),
  LineupScene: bySample('Lineup'),
  PetSwitchWin: bySample('PetSwitch'),
  WealthGodWin: bySample('FortuneCats', 'WealthGodEntryItem#1'),
  ...Object.assign({}, ...HINTS.map(({ windows }) => windows)),
};

/** To a window that some journey of the hints leads through: a step "EmailWin/领取" is taken in `EmailWin`. */
export function wayAlongJourneys(view: string): Way | undefined {
  for (const way of HINTS.flatMap(({ journeys = [] }) => journeys)) {
    const at = way.steps.findIndex((step) => typeof step === 'string' && step.startsWith(`${view}/`));
    if (at > 0) return { ...way, steps: way.steps.slice(0, at) };
  }
  return undefined;
}
