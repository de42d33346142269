import type { Target } from './screen';

/** What has been tapped in a view and what comes next: all of a tab, then the next tab. */
export class TapPlan {
  /** The way to the tab that is shown; empty until one has been tapped. */
  tab: readonly string[] = [];
  private readonly seen = new Set<string>();
  private readonly tried = new Set<string>();
  /** Worth a second try when all else has been tapped. */
  private readonly putOff = new Set<string>();

  /** Nothing that was ever seen here is left, though it may be covered now. */
  get isDone(): boolean {
    return [...this.seen].every((key) => this.tried.has(key));
  }

  /** `isLast`: nothing else that can be reached now is left. */
  next(all: readonly Target[]): { target: Target | undefined; isLast: boolean } {
    for (const each of all) if (each.kind !== 'exit') this.seen.add(this.keyOf(each));
    const untried = (kind: Target['kind']) =>
      all.filter((each) => each.kind === kind && !this.tried.has(this.keyOf(each)));
    const again = all.filter((each) => this.putOff.has(this.keyOf(each)));
    const [target, second] = [...untried('plain'), ...again, ...untried('tab')];
    return { target, isLast: !second };
  }

  note(target: Target, isWorthAnother: boolean): void {
    const key = this.keyOf(target);
    const isSecondTry = this.putOff.delete(key);
    this.tried.add(key);
    if (isWorthAnother && !isSecondTry) this.putOff.add(key);
    if (target.kind === 'tab') this.tab = [target.path];
  }

  private keyOf({ kind, path }: Target): string {
    return kind === 'tab' ? path : `${this.tab} ${path}`;
  }
}
