import { App } from '#framework/App';
import type { TableRow } from '#tables/core/TableRow';
import { InstallationFurnitureConfigLO } from '#tables/home/InstallationFurnitureConfigLO';
import { InstallationFurnitureLevelConfigLO } from '#tables/home/InstallationFurnitureLevelConfigLO';
import type { InstallationVoData } from './InstallationVoData';

export type FurniturePiece = TableRow<typeof InstallationFurnitureConfigLO>;

/** The levels that a piece passes while the building stays at its own. */
interface Range {
  preLevel: number;
  lvLimit: number;
}

/** The furniture of one building: all of it has to be raised before the building can be. */
export class Furnishing {
  constructor(private readonly slot: InstallationVoData) {}

  /** What stands there, and the piece that comes next. */
  showFurnitureLos(): readonly FurniturePiece[] {
    const next = this.allPieces.findIndex(({ installLevel }) => installLevel > this.slot.level);
    return next < 0 ? this.allPieces : this.allPieces.slice(0, next + 1);
  }

  furnitureLv({ id, levelType }: FurniturePiece): number {
    return this.slot.furnitures[id] || (levelRowsOf(levelType)[0]?.level ?? 0);
  }

  /** Nothing for a piece that can't be raised at the building's level. */
  rangeOf({ levelType }: FurniturePiece): Range | undefined {
    const track = levelRowsOf(levelType);
    const reached = track.filter(({ installLevel }) => installLevel === this.slot.level);
    const [first, last, lowest] = [reached[0], reached.at(-1), track[0]];
    if (!first || !last || !lowest) return undefined;
    return { preLevel: lowest.level < first.level ? first.level - 1 : lowest.level, lvLimit: last.level };
  }

  /** Towards the building's next level, in experience. */
  get progress(): { value: number; total: number } {
    const sum = { value: 0, total: 0 };
    for (const piece of this.pieces) {
      const range = this.rangeOf(piece);
      if (!range) continue;
      sum.value += (this.furnitureLv(piece) - range.preLevel) * piece.exp;
      sum.total += (range.lvLimit - range.preLevel) * piece.exp;
    }
    return sum;
  }

  checkSelfUpgradBaseIsAchieve(): boolean {
    if (this.slot.level >= this.slot.maxLevel) return true;
    return this.pieces.every((piece) => this.furnitureLv(piece) >= (this.rangeOf(piece)?.lvLimit ?? 0));
  }

  get isEmpty(): boolean {
    return this.allPieces.length === 0;
  }

  costOf(piece: FurniturePiece) {
    return levelRowOf(piece, this.furnitureLv(piece))?.costItemList;
  }

  checkFurnitureIsUpgrad(piece: FurniturePiece, showTips = false): boolean {
    const range = this.rangeOf(piece);
    if (!range || piece.installLevel > this.slot.level) return false;
    if (this.furnitureLv(piece) < range.lvLimit) return this.costOf(piece)?.isEnough(showTips) ?? true;
    const hasNext = !!levelRowOf(piece, this.furnitureLv(piece) + 1);
    if (showTips) App.tips.toast(hasNext ? '请先提升建筑等级' : '该家具已满级');
    return false;
  }

  private get allPieces(): readonly FurniturePiece[] {
    return InstallationFurnitureConfigLO.getMulti(['installBaseId'], [this.slot.baseId]);
  }

  private get pieces(): readonly FurniturePiece[] {
    return this.allPieces.filter(({ installLevel }) => installLevel <= this.slot.level);
  }
}

const levelRowsOf = (levelType: string) => InstallationFurnitureLevelConfigLO.getMulti(['levelType'], [levelType]);
const levelRowOf = ({ levelType }: FurniturePiece, level: number) =>
  InstallationFurnitureLevelConfigLO.getMultiOne(['levelType', 'level'], [levelType, level]);
