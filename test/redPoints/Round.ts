import { openViews } from '../crawl/screen';
import { findShown } from '../driver/findShown';
import { game } from '../driver/GameDriver';
import { dots, isStillLit, mainButtons, type Spot, scrollOn, spotOf, worded } from './spots';
import { PICKED, PLAIN_DEED, WAYS } from './ways';

const nameOf = (spot?: Spot) => (spot ? `${spot.path} ${spot.caption || `${spot.at.x | 0} ${spot.at.y | 0}`}` : '');

/** One pass through some views: buttons first, then cells, what a list has further down, and the other tabs. */
export class Round {
  /** What has been tapped since the last deed. */
  private readonly tried = new Set<string>();
  private readonly doors = new Set<string>();
  /** The tab or cell that was tapped last. */
  private chosen: Spot | undefined;

  /** `door` is the spot that has opened these views. */
  constructor(
    private readonly views: readonly string[],
    private readonly door?: Spot,
  ) {}

  get isOpen(): boolean {
    return this.views.some((view) => openViews().has(view));
  }

  /** One tap, or the taps of a written way. */
  next(): Spot | Iterable<Spot> | 'scrolled' | undefined {
    const { views, chosen } = this;
    const dotted = dots(views);
    // A spot that did nothing is worth another tap when other dots are shown, or something else is chosen.
    const scene = dotted.map(nameOf).join();
    const keyOf = (spot: Spot) => `${nameOf(spot)} ${spot.dot && spot.kind !== 'button' ? scene : nameOf(chosen)}`;
    const isNew = (spot: Spot) => !this.tried.has(keyOf(spot)) && !this.doors.has(this.placeOf(spot));
    const dottedOf = (kind: Spot['kind']) => dotted.find((spot) => spot.kind === kind && isNew(spot));

    // The last dot on the way here, if it is still lit and no other takes over from it.
    const last = chosen ?? (dotted.some(({ kind }) => kind === 'tab') ? undefined : this.door);
    const isEnd = chosen?.kind === 'cell' || !dottedOf('cell');
    const asking = last && isEnd && this.isLit(last) ? last : undefined;
    const way = Object.entries(WAYS).find(([view]) => this.shows(view))?.[1];
    if (way && asking && !dottedOf('button') && !this.tried.has(nameOf(chosen))) {
      this.tried.add(nameOf(chosen));
      return this.stepsOf(way, asking);
    }

    const plain = [...worded(views, PLAIN_DEED), ...(asking && !way ? mainButtons(views) : [])].find(isNew);
    const near = dottedOf('button') ?? plain ?? dottedOf('cell');
    if (!near && scrollOn(views, false)) return 'scrolled';
    const spot = near ?? dottedOf('tab');
    if (!spot) return scrollOn(views, true) ? 'scrolled' : undefined;
    this.tried.add(keyOf(spot));
    return spot === plain && asking ? { ...spot, dot: asking.dot } : spot;
  }

  note(spot: Spot, { isDoor, isDone }: { isDoor: boolean; isDone: boolean }): void {
    if (isDoor && (!isDone || spot.kind === 'cell')) this.doors.add(this.placeOf(spot));
    if (isDoor || isDone) this.forget();
    else if (spot.dot && spot.kind !== 'button') this.chosen = spot;
  }

  /** Something has changed: all is worth another tap. */
  forget(): void {
    this.tried.clear();
  }

  /** Tells a door by its place, as what is written on it changes with what is done behind it. */
  private placeOf(spot: Spot): string {
    return `${nameOf(this.chosen)} ${nameOf({ ...spot, caption: '' })}`;
  }

  /** A list may have given the cell's place to another node. */
  private isLit(spot: Spot): boolean {
    return isStillLit(spot) || dots(this.views).some(({ at }) => at.x === spot.at.x && at.y === spot.at.y);
  }

  private shows(view: string): boolean {
    return this.views.some((own) => own === view || game.sees(`${own}/${view}`));
  }

  private *stepsOf(way: readonly string[], asking: Spot): Generator<Spot> {
    for (const path of way) {
      const spot = this.isLit(asking) && spotOf(this.views, path);
      if (spot && !findShown(spot.node, [PICKED])) yield { ...spot, dot: asking.dot };
    }
  }
}
