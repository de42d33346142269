/**
 * Decides which players are told of each other in a battle of hundreds. They get cells in the order of their arrival,
 * and each is told of the players in his own cell and its neighbours.
 */
export class AoiGrid {
  private readonly cells: Set<string>[] = [];
  private readonly cellOf = new Map<string, number>();

  constructor(private readonly capacity: number) {}

  /** Gives a player a place in a cell, unless he has one. */
  entry(id: string): void {
    if (this.cellOf.has(id)) return;
    let index = this.cells.findIndex((cell) => cell.size < this.capacity);
    if (index < 0) index = this.cells.push(new Set()) - 1;
    this.cells[index]?.add(id);
    this.cellOf.set(id, index);
  }

  /** Returns the remaining players of his cell. */
  exit(id: string): string[] {
    const cell = this.cells[this.cellOf.get(id) ?? -1];
    this.cellOf.delete(id);
    cell?.delete(id);
    return [...(cell ?? [])];
  }

  /** Empty for a player without a place. */
  getNotifyIds(id: string): string[] {
    const index = this.cellOf.get(id);
    if (index === undefined) return [];
    return this.cells.slice(Math.max(0, index - 1), index + 1).flatMap((cell) => [...cell]);
  }

  get all(): string[] {
    return this.cells.flatMap((cell) => [...cell]);
  }
}
