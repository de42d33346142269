import type { Point } from '#engine/scene/Node';
import { clamp } from '#framework/core/numbers';
import { BattleConst } from '../../sim/data/BattleConst';
import type { RoundActor } from '../../view/round/RoundActor';

/** On a screen at its own size, from its middle: the ground from the first row to the last. */
const GROUND = { top: -215, bottom: -430 };
/** How small the figures of so many rows are. */
const ZOOM = [1, 1, 0.92, 0.86, 0.8, 0.74];
const HALF_WIDTH = 300;
/** From the middle; every second row stands further back, or heads would hide behind the feet of the next one. */
const FRONT = 170;
const STAGGER = 120;
const AT_HAND = { distance: BattleConst.nearDis, seen: 120 };
/** A fighter who keeps his distance is seen at most so much further away than one at hand. */
const FAR = { seen: 250, bend: 350 };
/** A fighter who comes close to an enemy in another row goes over to that row, but for this share of the way. */
const OWN_ROW = 0.35;
/** How far somebody who keeps his distance returns to the middle of his row; the rows have it in turns on either side. */
const HOMEWARD = 0.6;
const ROW_MIDDLE = 50;

interface Place {
  /** Where the simulation has the unit. */
  x: number;
  /** Where it is seen, or will be after its move. */
  seen: Point;
  /** The middle of its row. */
  home: Point;
}

/**
 * Where the fighters of a battle of many are seen. They run over a field several screens wide, each in his own row. What
 * counts is whom one is fighting and from how far: so each is placed by his opponent, on a field as wide as the screen.
 */
export class Formation {
  zoom = 1;
  /** The lower edge of the field, in the units of the stage. */
  bottom = 0;
  private edge = HALF_WIDTH;
  /** By unit. */
  private readonly places = new Map<string, Place>();

  /** Both sides from the last row to the front. */
  arrange(attackers: readonly RoundActor[], defenders: readonly RoundActor[]): void {
    const rows = Math.max(attackers.length, defenders.length);
    this.zoom = ZOOM[Math.min(rows, ZOOM.length - 1)] ?? 1;
    this.edge = HALF_WIDTH / this.zoom;
    this.bottom = GROUND.bottom / this.zoom;
    this.places.clear();
    this.arrangeSide(attackers, -1);
    this.arrangeSide(defenders, 1);
  }

  placeOf(actor: RoundActor, x: number, y: number): Point {
    const place = this.places.get(actor.unitId);
    if (!place) return { x, y };
    place.x = x;
    const foe = actor.attached.target;
    const other = foe && this.places.get(foe.unitId);
    if (other) place.seen = this.beside(other, x - other.x, place.home);
    return place.seen;
  }

  private beside({ seen, home }: Place, way: number, own: Point): Point {
    const distance = Math.abs(way);
    const beyond = Math.max(0, distance - AT_HAND.distance);
    const near = Math.min(1, distance / AT_HAND.distance) * AT_HAND.seen;
    const far = FAR.seen * (1 - Math.exp(-beyond / FAR.bend));
    // Behind an enemy at the edge is no room.
    const side = Math.abs(seen.x + Math.sign(way) * near) > this.edge ? -Math.sign(seen.x) : Math.sign(way);
    const closeness = 1 - Math.min(1, beyond / (BattleConst.midDis - AT_HAND.distance));
    return {
      x: clamp(seen.x + (own.x - seen.x) * (1 - closeness) * HOMEWARD + side * (near + far), -this.edge, this.edge),
      y: own.y + (home.y - own.y) * closeness * (1 - OWN_ROW),
    };
  }

  private arrangeSide(actors: readonly RoundActor[], side: number): void {
    const { top, bottom } = GROUND;
    for (const [row, actor] of actors.entries()) {
      const share = (row + 1) / (actors.length + 1);
      const y = (top + (bottom - top) * (actors.length > 2 ? row / (actors.length - 1) : share)) / this.zoom;
      const x = side * (FRONT + (row % 2) * STAGGER);
      this.places.set(actor.unitId, { x: actor.x, seen: { x, y }, home: { x: row % 2 ? ROW_MIDDLE : -ROW_MIDDLE, y } });
      actor.data.initPoint.setTo(x, y);
      actor.pos(x, y);
    }
  }
}
