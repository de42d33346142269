import { type DartsVo, numericEntries, type SlotMap } from '#features/darts/records';
import { ModuleSkillConfigLO } from '#tables/battle/ModuleSkillConfigLO';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { DartsLevelConfigLO } from '#tables/darts/DartsLevelConfigLO';
import { DartsPresetConfigLO } from '#tables/darts/DartsPresetConfigLO';
import { addAttrs } from '../battles/addAttrs';
import type { Fighter } from '../battles/heroFighter';

export const levelRowOf = ({ baseId, level }: DartsVo) =>
  DartsLevelConfigLO.getMultiOne(['baseId', 'level'], [baseId, level]);

/** Every owned weapon makes the hero stronger, and those in the slots are thrown. */
export function armWithDarts(fighter: Fighter, owned: readonly DartsVo[], slots: SlotMap): void {
  addAttrs(
    fighter,
    owned.flatMap((weapon) => levelRowOf(weapon)?.fixedValue ?? []),
  );
  const [hero] = fighter.units;
  hero.dartsInfos = [];
  for (const [slot, baseId] of numericEntries(slots)) {
    const weapon = owned.find((each) => each.baseId === baseId);
    const row = weapon && levelRowOf(weapon);
    if (!row?.skillTargetLevel) continue;
    const { keys, values } = row.skillTargetLevel;
    const skill = ModuleSkillConfigLO.getMultiOne(['tag', 'level'], [keys[0], values[0]]);
    const preset = DartsPresetConfigLO.get(weapon?.presetId ?? DartsConfigLO.get(baseId)?.defaultPreset ?? 0);
    addAttrs(fighter, skill?.fixedValues ?? []);
    hero.dartsInfos.push({
      slot,
      baseId,
      skillId: skill?.skillIds?.[0] ?? '',
      pro: row.skillConditionRate,
      conditionId: preset?.skillConditionId ?? 'NONE',
    });
  }
}
