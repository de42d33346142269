import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardType } from '#model/reward/RewardType';
import { DartsQualityConfigLO } from '#tables/darts/DartsQualityConfigLO';
import { DartsHelper } from '../DartsHelper';
import { DartsModule } from '../DartsModule';
import { type DartsRow, type LevelRow, levelRowsOf } from '../rows';

export const weaponReward = (code: number): RewardRecord => ({ type: RewardType.DARTS.name, code, amount: 1 });

export const fragmentReward = (code: number, amount = 1): RewardRecord => ({
  type: RewardType.DARTS_FRAGMENT.name,
  code,
  amount,
});

export const badgeOf = (quality: number): string => DartsQualityConfigLO.get(quality)?.pztb ?? '';

/** The level that an owned weapon has, and that any other would begin with. */
export function shownLevelRow(id: number): LevelRow | undefined {
  return DartsModule.ins.GetDartsData(id)?.levelLo ?? levelRowsOf(id)[0];
}

export function shownPresetId({ id, defaultPreset }: DartsRow): number {
  return DartsModule.ins.GetDartsData(id)?.presetId ?? defaultPreset;
}

export function cooldownText(seconds: number | undefined): string {
  return seconds === undefined ? '' : `冷却：${seconds}秒`;
}

export function hitRateText(row: DartsRow, caption = '触发几率：'): string {
  const rate = DartsHelper.getHitRateStr(shownLevelRow(row.id), shownPresetId(row));
  return rate && caption + rate;
}

export interface Progress {
  text: string;
  share: number;
}

/** Fragments against the price of the next level. */
export function levelProgress(id: number): Progress {
  const fragments = DartsModule.ins.GetDartsFragmentAmount(id);
  const cost = shownLevelRow(id)?.costNum;
  if (!cost || DartsModule.ins.GetDartsData(id)?.IsMaxLevel()) return { text: 'MAX', share: 1 };
  return { text: `${fragments}/${cost}`, share: Math.min(1, fragments / cost) };
}

/** As `levelProgress`; a weapon that is not owned counts towards being made, and its bar stays empty. */
export function cardProgress({ id, compositeNum }: DartsRow): Progress {
  if (DartsModule.ins.GetDartsData(id)) return levelProgress(id);
  return { text: `${DartsModule.ins.GetDartsFragmentAmount(id)}/${compositeNum}`, share: 0 };
}

export function summedAttrTexts(attrs: readonly AttrValue[] = []): string[] {
  return AttributeMgr.getAttrStr(AttributeMgr.ins.mergeFixedValues(attrs));
}
