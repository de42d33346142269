import { SingletonM } from '#framework/decorators';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { PlayerRoleSuitLevelConfigLO } from '#tables/player/PlayerRoleSuitLevelConfigLO';
import type { AttrValue } from '../attribute/AttrValue';

/** Levels of the suits of figures. */
@SingletonM
export class RoleSuitHelper {
  declare static readonly ins: RoleSuitHelper;

  get suits(): Readonly<Record<number, number>> {
    return ModuleMgr.find('PlayerModule')?.vo.suits ?? {};
  }

  getLv(suitId: number): number {
    return this.suits[suitId] ?? 0;
  }

  getSuitLO(suitId: number) {
    return rowOf(suitId, this.getLv(suitId));
  }

  isSuit(suitId: number): boolean {
    return !!PlayerRoleSuitLevelConfigLO.getMultiOne(['suitId'], [suitId]);
  }

  isSuitMax(suitId: number): boolean {
    return !rowOf(suitId, this.getLv(suitId) + 1);
  }

  getAttr(): AttrValue[] {
    return Object.keys(this.suits).flatMap((suitId) => this.getSuitLO(Number(suitId))?.fixedValues ?? []);
  }
}

function rowOf(suitId: number, level: number) {
  return PlayerRoleSuitLevelConfigLO.getMultiOne(['suitId', 'level'], [suitId, level]);
}
