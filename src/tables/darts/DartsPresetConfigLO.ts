import { Int, Lang, Text, table } from '../core/table';

/** The moments for which a player may keep a hidden weapon. */
export const DartsPresetConfigLO = table('DartsPresetConfigLO', { id: Int, effect: Lang, skillConditionId: Text });
