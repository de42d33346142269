import { component } from '#engine/scene/ClassRegistry';
import { LevelRow } from '#model/tips/levels/LevelRow';
import type { StyleLevel } from '../model/gemRows';
import type { StyleInfo } from '../records';

/** What one level of a style adds. */
@component('MartialArtsStyleLevelItem')
export class MartialArtsStyleLevelItem extends LevelRow {
  declare dataSource: StyleLevel | undefined;

  /** The first level comes with the style itself. */
  setData(style: StyleInfo | undefined, first: StyleLevel | undefined, isLast: boolean): void {
    const row = this.dataSource;
    if (!row) return;
    const isReached = row.level <= Math.max(style?.curLevel ?? 0, first?.level ?? 0);
    this.showRow(`${row.level}级`, this.colored(row.desc, isReached, '#D5EEF4', '#878D91'), isReached, isLast);
  }
}
