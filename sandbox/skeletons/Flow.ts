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

const RADIANS = Math.PI / 180;

/** Swings the links of a chain after the body that carries it. Angles are measured in the world. */
export class Flow {
  private readonly angles: number[];
  private readonly speeds: number[];
  private last: FlowAnchor | null = null;

  /** `rest`: the drawn direction of each link, in degrees. */
  constructor(
    private readonly rest: readonly number[],
    private readonly style: FlowStyle,
  ) {
    this.angles = [...rest];
    this.speeds = rest.map(() => 0);
  }

  /** One step of `dt` seconds. `phase` in turns moves the gusts, so that they fit a loop. */
  step(anchor: FlowAnchor, dt: number, phase: number): void {
    const { weight, stiffness, drag, wind, spring, damping } = this.style;
    const last = this.last ?? anchor;
    const speedX = (anchor.x - last.x) / dt;
    const speedY = (anchor.y - last.y) / dt;
    this.last = { ...anchor };
    let carried = anchor.angle;
    for (let i = 0; i < this.angles.length; i++) {
      const drawn = ((this.rest[i] as number) + carried) * RADIANS;
      const gust = wind * (1 + 0.55 * Math.sin((phase - i * 0.13) * 2 * Math.PI));
      const x = stiffness * Math.cos(drawn) - speedX * drag - gust;
      const y = stiffness * Math.sin(drawn) - speedY * drag - weight;
      const angle = this.angles[i] as number;
      const wanted = Math.atan2(y, x) / RADIANS;
      const away = wanted - angle - Math.round((wanted - angle) / 360) * 360;
      // The farther from the anchor, the later a link follows.
      const pull = spring / (1 + i * 0.35);
      this.speeds[i] = ((this.speeds[i] as number) + away * pull * dt) * Math.exp(-damping * dt);
      this.angles[i] = angle + (this.speeds[i] as number) * dt;
      carried = (this.angles[i] as number) - (this.rest[i] as number);
    }
  }

  /** How far each link is turned against the one before it. */
  turns(anchorAngle: number): number[] {
    let carried = anchorAngle;
    return this.angles.map((angle, i) => {
      const own = angle - (this.rest[i] as number);
      const turn = own - carried;
      carried = own;
      return turn - Math.round(turn / 360) * 360;
    });
  }
}
