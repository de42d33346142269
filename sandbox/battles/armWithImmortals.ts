import type { ImmortalRecord } from '#features/immortal/records';
import { moduleSkill } from '#tables/battle/moduleSkill';
import { ImmortalBaseConfigLO } from '#tables/immortal/ImmortalBaseConfigLO';
import { ImmortalLevelConfigLO } from '#tables/immortal/ImmortalLevelConfigLO';
import type { Fighter } from './heroFighter';

type Favour = Pick<ImmortalRecord, 'configId' | 'level'>;

/** The rows of all levels that an immortal's favour has reached. */
export function favourRowsOf({ configId, level }: Favour) {
  return ImmortalLevelConfigLO.getMulti(['baseId'], [configId]).filter((each) => each.level <= level);
}

/** The immortals lend the fighter their passives. */
export function armWithImmortals(fighter: Fighter, immortals: readonly Favour[]): void {
  fighter.immortalInfos = immortals.map((immortal) => {
    const id = immortal.configId;
    const tag = ImmortalBaseConfigLO.get(id)?.skillTag ?? '';
    const passiveIds = moduleSkill(tag, favourRowsOf(immortal).at(-1)?.skillTagLv ?? 0)?.passiveIds ?? [];
    return { id, immortalId: id, passiveIds: [...passiveIds] };
  });
}
