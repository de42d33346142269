import { component } from '#engine/scene/ClassRegistry';
import { attrLines } from '#model/tips/attrLines';
import { ThingTips } from '#model/tips/detail/ThingTips';
import type { TableRow } from '#tables/core/TableRow';
import type { PetBuffLevelConfigLO } from '#tables/pet/PetBuffLevelConfigLO';
import { Look } from '#ui/layout/look';

export type PetBuffLevel = TableRow<typeof PetBuffLevelConfigLO>;

/** A companion's passive that raises attributes. */
@component('PetBuffTips')
export class PetBuffTips extends ThingTips {
  setData(buff: PetBuffLevel): void {
    const { name, quality, icon, level } = buff;
    this.show({ name, quality, icon, line: `${level}级` }, attrLines(buff, Look.deepPaper, Look.gold));
  }
}
