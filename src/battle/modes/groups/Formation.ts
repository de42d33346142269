import type { Point } from '#engine/scene/Node';
import { clamp } from '#framework/core/numbers';
import { BattleConst } from '../../sim/data/BattleConst';
import type { RoundActor } from '../../view/round/RoundActor';

/** The ground from the first row to the last, measured from the middle of a screen of the design size. */
const GROUND = { top: -215, bottom: -430 };
/** The scale of the fighters, by the number of rows. */
const ZOOM = [1, 1, 0.92, 0.86, 0.8, 0.74];
const HALF_WIDTH = 300;
/** Distance of the first row from the middle. Every second row stands further back, so that no heads are hidden. */
const FRONT = 170;
const STAGGER = 120;
const AT_HAND = { distance: BattleConst.nearDis, seen: 120 };
/** A fighter who strikes from afar is shown at most this much further away than one who stands close. */
const FAR = { seen: 250, bend: 350 };
/** A fighter who comes close to an enemy of another row moves to that row, except for this share of the way. */
const OWN_ROW = 0.35;
/** How far a fighter who strikes from afar returns to the middle of his row. Rows alternate between both sides. */
const HOMEWARD = 0.6;
const ROW_MIDDLE = 50;

interface Place {
  /** The unit's place in the simulation. */
  x: number;
  /** The place where the unit is shown, or will be after its move. */
  seen: Point;
  /** The middle of the unit's row. */
  home: Point;
}

/**
 * Decides where the fighters of a group battle are shown. In the simulation they run over a field several screens wide,
 * so each is placed by its opponent and their distance, on a field as wide as the screen.
 */
export class Formation {
  zoom = 1;
  /** The lower edge of the field, in the units of the stage. */
  bottom = 0;
  private edge = HALF_WIDTH;
  /** The places of the units, by unit id. */
  private readonly places = new Map<string, Place>();

  /** Arranges both sides, each from the last row to the front. */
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
    // There is no room behind an enemy at the edge.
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
