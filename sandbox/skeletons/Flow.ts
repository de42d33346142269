import { clamp } from '#framework/core/numbers';

/** How hair or cloth hangs and swings. */
export interface FlowStyle {
  /** How much it hangs down, keeps its drawn shape, and is blown back by movement. */
  weight: number;
  stiffness: number;
  drag: number;
  /** Blows it backwards all the time, in gusts. */
  wind: number;
  /** Pulls it to where it wants to be, and slows it down. */
  spring: number;
  damping: number;
}

export interface FlowAnchor {
  x: number;
  y: number;
  /** Degrees, counter-clockwise. */
  angle: number;
}

/** How a link was drawn: its direction in degrees, counter-clockwise, 0 to the right. */
export interface FlowLink {
  direction: number;
  length: number;
}

const RADIANS = Math.PI / 180;
/** Nothing hangs through the ground. */
const GROUND = 3;

/** Swings the links of a chain after the body that carries it. Angles are measured in the world. */
export class Flow {
  private readonly angles: number[];
  private readonly speeds: number[];
  private last: FlowAnchor | null = null;

  constructor(
    private readonly links: readonly FlowLink[],
    private readonly style: FlowStyle,
  ) {
    this.angles = links.map((link) => link.direction);
    this.speeds = links.map(() => 0);
  }

  /** One step of `dt` seconds. `phase` in turns moves the gusts, so that they fit a loop. */
  step(anchor: FlowAnchor, dt: number, phase: number): void {
    const { weight, stiffness, drag, wind, spring, damping } = this.style;
    const last = this.last ?? anchor;
    const speedX = (anchor.x - last.x) / dt;
    const speedY = (anchor.y - last.y) / dt;
    this.last = { ...anchor };
    let carried = anchor.angle;
    let height = anchor.y;
    for (let i = 0; i < this.angles.length; i++) {
      const { direction, length } = this.links[i];
      const drawn = (direction + carried) * RADIANS;
      const gust = wind * (1 + 0.55 * Math.sin((phase - i * 0.13) * 2 * Math.PI));
      const x = stiffness * Math.cos(drawn) - speedX * drag - gust;
      const y = stiffness * Math.sin(drawn) - speedY * drag - weight;
      const angle = this.angles[i];
      const wanted = Math.atan2(y, x) / RADIANS;
      const away = wanted - angle - Math.round((wanted - angle) / 360) * 360;
      // The farther from the anchor, the later a link follows.
      const pull = spring / (1 + i * 0.35);
      this.speeds[i] = (this.speeds[i] + away * pull * dt) * Math.exp(-damping * dt);
      this.angles[i] = aboveGround(angle + this.speeds[i] * dt, height, length);
      height += length * Math.sin(this.angles[i] * RADIANS);
      carried = this.angles[i] - direction;
    }
  }

  /** How far each link is turned against the one before it. */
  turns(anchorAngle: number): number[] {
    let carried = anchorAngle;
    return this.angles.map((angle, i) => {
      const own = angle - this.links[i].direction;
      const turn = own - carried;
      carried = own;
      return turn - Math.round(turn / 360) * 360;
    });
  }
}

/** The direction of a link that begins at a height, turned so far up that its end lies on the ground. */
function aboveGround(angle: number, height: number, length: number): number {
  if (height + length * Math.sin(angle * RADIANS) >= GROUND) return angle;
  const slope = Math.asin(clamp((GROUND - height) / length, -1, 1)) / RADIANS;
  const round = Math.round(angle / 360) * 360;
  const lying = Math.cos(angle * RADIANS) >= 0 ? slope : angle < round ? -180 - slope : 180 - slope;
  return round + lying;
}
