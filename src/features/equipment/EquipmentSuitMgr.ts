import { SingletonM } from '#framework/decorators';
import type { AttrValue } from '#model/attribute/AttrValue';
import { EquipmentBaseConfigLO } from '#tables/gear/EquipmentBaseConfigLO';
import { EquipmentSuitConfigLO } from '#tables/gear/EquipmentSuitConfigLO';
import { EquipmentModule } from './EquipmentModule';
import type { EquipmentVoData } from './EquipmentVoData';
import { skillOf } from './soulAttrs';

/** Counts the worn pieces of each suit. Every threshold that they reach adds its effect. */
@SingletonM
export class EquipmentSuitMgr {
  declare static readonly ins: EquipmentSuitMgr;

  /** The thresholds of a suit, the lowest first. */
  suitLos(suitType: string) {
    return EquipmentSuitConfigLO.getMulti(['type'], [suitType]);
  }

  /** The names of the pieces of a suit. Each is listed once, even if the piece exists in several qualities. */
  pieceNames(suitType: string): string[] {
    return [...new Set(EquipmentBaseConfigLO.getMulti(['suitType'], [suitType]).map(({ name }) => name))];
  }

  curEquiptNum(suitType: string): number {
    return this.worn().filter((soul) => soul.suitType === suitType).length;
  }

  /** How many pieces make the full suit. */
  curEquipmentMaxEffectNum(suitType: string): number {
    return this.suitLos(suitType).at(-1)?.amount ?? 0;
  }

  curEquipmentIsEquip(name: string): boolean {
    return this.worn().some((soul) => soul.isSuitComp && soul.name === name);
  }

  /** What these souls give when they are worn together. */
  activeSuitAttrs(souls: readonly EquipmentVoData[]): AttrValue[] {
    const counts = new Map<string, number>();
    for (const { suitType } of souls) if (suitType) counts.set(suitType, (counts.get(suitType) ?? 0) + 1);
    return [...counts]
      .flatMap(([suitType, count]) => this.suitLos(suitType).filter(({ amount }) => amount <= count))
      .flatMap(({ skillTag2Lv }) => skillOf(skillTag2Lv)?.fixedValues ?? []);
  }

  private worn(): EquipmentVoData[] {
    return [...EquipmentModule.ins.equipmentTypeMap.values()];
  }
}
