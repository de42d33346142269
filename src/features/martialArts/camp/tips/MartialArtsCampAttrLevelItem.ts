import { component } from '#engine/scene/ClassRegistry';
import type { AttrValue } from '#model/attribute/AttrValue';
import { attrLines } from '#model/tips/attrLines';
import { LevelRow } from '#model/tips/levels/LevelRow';

interface CampAttrLevel {
  readonly level: number;
  readonly fixedValues?: readonly AttrValue[];
  readonly fixedValuesRate1?: readonly AttrValue[];
}

/** What one level of a camp adds. */
@component('MartialArtsCampAttrLevelItem')
export class MartialArtsCampAttrLevelItem extends LevelRow {
  declare dataSource: CampAttrLevel | undefined;

  setData(current: CampAttrLevel | undefined, isLast: boolean): void {
    const row = this.dataSource;
    if (!row) return;
    const isReached = current !== undefined && current.level >= row.level;
    this.showRow(`${row.level}级`, attrLines(row, isReached ? '#D5EEF4' : '#878C91'), isReached, isLast);
  }
}
