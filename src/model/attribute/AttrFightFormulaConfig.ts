import { AttrFightFormulaConfigLO } from '#tables/attribute/AttrFightFormulaConfigLO';
import type { FormulaField } from '#tables/core/FormulaField';
import { rowClass, rowOf } from '#tables/core/RowClasses';
import type { AttrSums } from './AttrValue';

/** The formulas of one attribute, by rising thresholds. */
interface ScoreGroup {
  type: string;
  /** The key under which the attribute's score is stored. */
  fightKey: string;
  rows: AttrFightFormulaConfig[];
}

/** How much each attribute counts for the fight power: one formula for each range of its value. */
@rowClass('AttrFightFormulaConfigLO')
export class AttrFightFormulaConfig extends rowOf(AttrFightFormulaConfigLO) {
  private static groups: readonly ScoreGroup[] = [];
  private static groupedRows: readonly AttrFightFormulaConfig[] | undefined;

  /** All groups of the loaded table, built once. */
  static get getKeys(): readonly ScoreGroup[] {
    const rows = AttrFightFormulaConfig.getAll();
    if (rows !== AttrFightFormulaConfig.groupedRows) {
      AttrFightFormulaConfig.groupedRows = rows;
      AttrFightFormulaConfig.groups = group(rows);
    }
    return AttrFightFormulaConfig.groups;
  }

  /** Writes the score of every attribute into `attrs` and returns the result of the main formula. */
  static calc(main: FormulaField | undefined, attrs: AttrSums): number {
    for (const each of AttrFightFormulaConfig.getKeys) {
      const formula = AttrFightFormulaConfig.getFormulaData(attrs[each.type] ?? 0, each);
      attrs[each.fightKey] = formula?.calcVal(attrs) ?? 0;
    }
    return main?.calcVal(attrs) ?? 0;
  }

  /** The formula of the last row whose threshold the value has reached; below all thresholds, that of the first row. */
  static getFormulaData(value: number, { rows }: ScoreGroup): FormulaField | undefined {
    let [reached] = rows;
    for (const row of rows) if (value >= row.threshold) reached = row;
    return reached?.formula;
  }
}

function group(rows: readonly AttrFightFormulaConfig[]): ScoreGroup[] {
  const groups = new Map<string, ScoreGroup>();
  for (const row of rows) {
    const known = groups.get(row.type);
    if (known) known.rows.push(row);
    else groups.set(row.type, { type: row.type, fightKey: row.fightKey, rows: [row] });
  }
  return [...groups.values()];
}

declare module '#tables/core/RowClasses' {
  interface RowClasses {
    AttrFightFormulaConfigLO: AttrFightFormulaConfig;
  }
}
