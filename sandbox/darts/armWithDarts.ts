import { type DartsVo, numericEntries, type SlotMap } from '#features/darts/records';
import type { AttrValue } from '#model/attribute/AttrValue';
import { moduleSkill } from '#tables/battle/moduleSkill';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { DartsLevelConfigLO } from '#tables/darts/DartsLevelConfigLO';
import { DartsPresetConfigLO } from '#tables/darts/DartsPresetConfigLO';
import type { Fighter } from '../battles/heroFighter';

export const levelRowOf = ({ baseId, level }: DartsVo) =>
  DartsLevelConfigLO.getMultiOne(['baseId', 'level'], [baseId, level]);

function thrownOf(owned: readonly DartsVo[], slots: SlotMap) {
  return numericEntries(slots).flatMap(([slot, baseId]) => {
    const weapon = owned.find((each) => each.baseId === baseId);
    const row = weapon && levelRowOf(weapon);
    if (!weapon || !row?.skillTargetLevel) return [];
    const { keys, values } = row.skillTargetLevel;
    return { slot, weapon, row, skill: moduleSkill(keys[0], values[0]) };
  });
}

/** Every owned weapon makes the hero stronger, and so do the skills of those in the slots. */
export function attrsOfDarts(owned: readonly DartsVo[], slots: SlotMap): AttrValue[] {
  return [
    ...owned.flatMap((weapon) => levelRowOf(weapon)?.fixedValue ?? []),
    ...thrownOf(owned, slots).flatMap(({ skill }) => skill?.fixedValues ?? []),
  ];
}

/** The weapons in the slots are thrown. */
export function armWithDarts({ units: [hero] }: Fighter, owned: readonly DartsVo[], slots: SlotMap): void {
  hero.dartsInfos = thrownOf(owned, slots).map(({ slot, weapon: { baseId, presetId }, row, skill }) => {
    const preset = DartsPresetConfigLO.get(presetId ?? DartsConfigLO.get(baseId)?.defaultPreset ?? 0);
    return {
      slot,
      baseId,
      skillId: skill?.skillIds?.[0] ?? '',
      pro: row.skillConditionRate,
      conditionId: preset?.skillConditionId ?? 'NONE',
    };
  });
}
