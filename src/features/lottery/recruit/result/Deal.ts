import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { Ease } from '#framework/core/Ease';
import { clamp } from '#framework/core/numbers';

/** A card that can be dealt. */
export interface DealtCard {
  readonly node: Node;
  /** Its quality, or a little more for what is special within it. */
  readonly rank: number;
  /** Called when the card has reached its place, where its glow may begin. */
  onLanded(): void;
}

interface Place {
  x: number;
  y: number;
  scale: number;
}

interface Flight {
  card: DealtCard;
  home: Place;
  startMs: number;
  isBest: boolean;
}

const STEP_MS = 70;
const FLIGHT_MS = 300;
/** The pause before each of the best cards. */
const PAUSE_MS = 280;
/** From this rank on the best stand out however many they are. */
const NOTABLE_RANK = 4;
/** Cards below that rank stand out only if they are at most this share of all. */
const FEW_SHARE = 0.4;
const BEST_SCALE = 1.12;
/** The best come down on the table from this size. */
const FALL_SCALE = 2.6;

/** Lays out the cards of a result: the common ones fan out from the middle, the best come last and stay larger. */
export class Deal {
  private readonly homes = new WeakMap<Node, Place>();
  private flights: Flight[] = [];
  private startedAt = 0;
  private onEnd: (() => void) | undefined;

  /** Each card goes to where it stood when it was first dealt. */
  play(cards: readonly DealtCard[], onEnd: () => void): void {
    this.end();
    const best = bestOf(cards);
    let startMs = -STEP_MS;
    this.flights = [...cards.filter((card) => !best.includes(card)), ...best].map((card) => {
      const isBest = best.includes(card);
      startMs += isBest ? PAUSE_MS : STEP_MS;
      card.node.parent?.addChildLast(card.node);
      return { card, home: this.homeOf(card.node), startMs, isBest };
    });
    this.onEnd = onEnd;
    this.startedAt = App.timer.currTimer;
    App.timer.frameLoop(1, this, this.step);
    this.step();
  }

  /** All cards are in their places at once. */
  end(): void {
    const { onEnd } = this;
    this.onEnd = undefined;
    App.timer.clearAll(this);
    this.fly(Infinity);
    onEnd?.();
  }

  private step(): void {
    this.fly(App.timer.currTimer - this.startedAt);
    if (this.flights.length === 0) this.end();
  }

  private fly(nowMs: number): void {
    this.flights = this.flights.filter((flight) => {
      const share = clamp((nowMs - flight.startMs) / FLIGHT_MS, 0, 1);
      if (flight.card.node.isValid) pose(flight, share);
      if (flight.card.node.isValid && share === 1) flight.card.onLanded();
      return share < 1;
    });
  }

  private homeOf(node: Node): Place {
    const home = this.homes.get(node) ?? { x: node.x, y: node.y, scale: node.scaleX };
    this.homes.set(node, home);
    return home;
  }
}

function bestOf(cards: readonly DealtCard[]): readonly DealtCard[] {
  const bestRank = Math.max(...cards.map(({ rank }) => rank));
  const best = cards.filter(({ rank }) => rank === bestRank);
  return bestRank >= NOTABLE_RANK || best.length <= cards.length * FEW_SHARE ? best : [];
}

function pose({ card: { node }, home, isBest }: Flight, share: number): void {
  const way = isBest ? 1 : Ease.cubicOut(share, 0, 1, 1);
  const size = isBest ? FALL_SCALE + (BEST_SCALE - FALL_SCALE) * share ** 2 : Ease.backOut(share, 0.3, 0.7, 1);
  node.pos(home.x * way, home.y * way).scaleXY(home.scale * size, home.scale * size);
  node.alpha = Math.min(1, share * 3);
}
