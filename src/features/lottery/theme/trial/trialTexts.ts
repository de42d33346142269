import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import { plainPercent } from '../../recruit/odds';
import type { Addition, AdditionRow } from './ThemeTrialParser';

const UNITS = [
  [1e8, '亿'],
  [1e4, '万'],
] as const;

/** Cut down to one decimal, so that it never looks like a threshold that it has not reached. */
export function damageText(damage: number): string {
  const [size, unit] = UNITS.find(([each]) => damage >= each) ?? [];
  return size ? `${Math.floor(damage / (size / 10)) / 10}${unit}` : `${Math.floor(damage)}`;
}

/** "攻击+7%", one for each attribute. */
export function rateTexts(row: AdditionRow | undefined): string[] {
  return Object.entries(row?.rateMap ?? {}).map(
    ([attribute, rate]) => `${PlayValuesLO.get(attribute)?.proName ?? ''}+${plainPercent(rate)}`,
  );
}

export function additionText({ rew, lo }: Addition): string {
  return `上阵【${lo.star}星】${rew.baseLo?.name ?? ''}:全体上阵功法${rateTexts(lo).join(',')}`;
}
