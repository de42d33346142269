import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { DifficultyRatingModuleIdx } from '#net/protocol/DifficultyRatingModuleIdx';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import type { TableRow } from '#tables/core/TableRow';
import { DifficultyRatingConfigLO } from '#tables/main/DifficultyRatingConfigLO';

type RatingRow = TableRow<typeof DifficultyRatingConfigLO>;

/** Modes whose enemies grow with the player's lead over the server. The keys are names of battle modes. */
@MVCRegister('DifficultyRatingModule')
export class DifficultyRatingModule extends BaseModule {
  declare static readonly ins: DifficultyRatingModule;
  static override readonly moduleId = DifficultyRatingModuleIdx.MODULE;

  isOpen(key: string): boolean {
    const row = this.getLo(key);
    return row !== undefined && ConditionMgr.checkCondition(row.openConditionId);
  }

  getLo(key: string): RatingRow | undefined {
    return DifficultyRatingConfigLO.get(key);
  }

  /** What the enemies have more or less of. */
  getAttrsNameByLo(key: string): string[] | undefined {
    const row = this.getLo(key);
    return row && (row.increaseAttrs ?? []).map((type) => PlayValuesLO.get(type)?.proName ?? '');
  }
}

declare module '#framework/modules/Modules' {
  interface Modules {
    DifficultyRatingModule: DifficultyRatingModule;
  }
}
