/** Hands out numbers that are unique for the run. */
export class GID {
  private static last = 0;

  static getGID(): number {
    return ++GID.last;
  }

  static reset(): void {
    GID.last = 0;
  }
}
