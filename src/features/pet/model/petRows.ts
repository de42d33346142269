import { PetLevelConfigLO } from '#tables/pet/PetLevelConfigLO';
import { PetSoulLevelConfigLO } from '#tables/pet/PetSoulLevelConfigLO';
import { PetStageUpBaseConfigLO } from '#tables/pet/PetStageUpBaseConfigLO';
import './PetLevelConfig';

/** Found by the table's own list of rows, so that tables loaded anew are scanned anew. */
const highest = new WeakMap<readonly object[], number>();

function highestOf<Row extends object>(rows: readonly Row[], read: (row: Row) => number): number {
  let most = highest.get(rows);
  if (most === undefined) {
    most = Math.max(0, ...rows.map(read));
    highest.set(rows, most);
  }
  return most;
}

export const levelRows = (quality: number) => PetLevelConfigLO.getMulti(['quality'], [quality]);
export const starRows = (quality: number) => PetStageUpBaseConfigLO.getMulti(['quality'], [quality]);
export const soulRows = (kind: number) => PetSoulLevelConfigLO.getMulti(['petId'], [kind]);

export const levelRow = (quality: number, level: number) =>
  PetLevelConfigLO.getMultiOne(['quality', 'level'], [quality, level]);

export const starRow = (quality: number, stage: number) =>
  PetStageUpBaseConfigLO.getMultiOne(['quality', 'stage'], [quality, stage]);

export const soulRow = (kind: number, level: number) =>
  PetSoulLevelConfigLO.getMultiOne(['petId', 'level'], [kind, level]);

export const maxLevelOf = (quality: number) => highestOf(levelRows(quality), (row) => row.level);
export const maxStarOf = (quality: number) => highestOf(starRows(quality), (row) => row.stage);

export const soulMaxStarOf = (quality: number, soulLevel: number) =>
  highestOf(PetStageUpBaseConfigLO.getMulti(['quality', 'soulLevel'], [quality, soulLevel]), (row) => row.stage);
