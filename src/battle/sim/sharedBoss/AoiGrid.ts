/**
 * Decides who hears of whom in a battle of hundreds: players stand together in the order in which they came. Each is
 * told of those in his own cell and in its neighbours.
 */
export class AoiGrid {
  private readonly cells: Set<string>[] = [];
  private readonly cellOf = new Map<string, number>();

  constructor(private readonly capacity: number) {}

  /** Gives a player a place in a cell; one who has a place keeps it. */
  entry(id: string): void {
    if (this.cellOf.has(id)) return;
    let index = this.cells.findIndex((cell) => cell.size < this.capacity);
    if (index < 0) index = this.cells.push(new Set()) - 1;
    this.cells[index]?.add(id);
    this.cellOf.set(id, index);
  }

  /** Gives those who are left in his cell. */
  exit(id: string): string[] {
    const cell = this.cells[this.cellOf.get(id) ?? -1];
    this.cellOf.delete(id);
    cell?.delete(id);
    return [...(cell ?? [])];
  }

  /** Nobody for one without a place. */
  getNotifyIds(id: string): string[] {
    const index = this.cellOf.get(id);
    if (index === undefined) return [];
    return this.cells.slice(Math.max(0, index - 1), index + 1).flatMap((cell) => [...cell]);
  }

  get all(): string[] {
    return this.cells.flatMap((cell) => [...cell]);
  }
}
