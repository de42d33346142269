import { ClassRegistry } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBasePanel } from '#ui/base/CBasePanel';
import type { PanelClass } from '#ui/UIHooks';
import type { Sample } from '../../e2e/Sample';
import { game } from '../driver/GameDriver';
import { HINTS } from '../hints';
import { journey, type Way } from './journey';

const CLOSED_AFTER_MS = 300;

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

/** Windows that have a sample of the same name. */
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

/** Ways to the windows that have no UI id: the features' own, and those that samples of the browser run show. */
const WAYS: Readonly<Record<string, Way>> = {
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

/** The names of all scenes, windows and tips, and of what else a way leads to. */
export const allWindows = (): string[] => [...new Set([...panels().keys(), ...Object.keys(WAYS)])];

/** The way to a function that opens nothing by its UI id alone, by the name of its view. */
export const writtenWayTo = (view = ''): Way | undefined => WAYS[view];

/** The way to a window; nothing for one that takes arguments, unless its way is written. */
export const wayTo = (view: string): Way | undefined =>
  WAYS[view] ?? plainWay(panels().get(view)) ?? wayAlongJourneys(view);

const panels = () => new Map([...ClassRegistry.all()].flatMap(([, cls]) => (isPanel(cls) ? [[cls.name, cls]] : [])));

const isPanel = (cls: object): cls is PanelClass => 'prototype' in cls && cls.prototype instanceof CBasePanel;

/** The way to a window without arguments. Some windows are open from the login on. */
function plainWay(cls: PanelClass | undefined): Way | undefined {
  if (!cls || ['onOpen', 'onShow', 'onRefresh'].some((hook) => Reflect.get(cls, 'prototype')[hook]?.length))
    return undefined;
  const close = () => {
    App.gui.closeUI(cls);
    game.ms(CLOSED_AFTER_MS);
  };
  return journey('main', close, () => App.gui.openUI(cls));
}

/** The way to a window that a journey of the hints passes: a step "EmailWin/领取" is taken in `EmailWin`. */
function wayAlongJourneys(view: string): Way | undefined {
  for (const way of HINTS.flatMap(({ journeys = [] }) => journeys)) {
    const at = way.steps.findIndex((step) => typeof step === 'string' && step.startsWith(`${view}/`));
    if (at > 0) return { ...way, steps: way.steps.slice(0, at) };
  }
  return undefined;
}
