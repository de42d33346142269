/** A point or a direction. */
export class Point2D {
  /** A reusable point for short calculations. */
  static readonly TEMP = new Point2D();

  constructor(
    public x = 0,
    public y = 0,
  ) {}

  setTo(x: number, y: number): this {
    this.x = x;
    this.y = y;
    return this;
  }

  reset(): this {
    return this.setTo(0, 0);
  }

  copy(): Point2D {
    return new Point2D(this.x, this.y);
  }

  distance(other: { x: number; y: number }): number {
    return Math.sqrt((this.x - other.x) * (this.x - other.x) + (this.y - other.y) * (this.y - other.y));
  }

  /** Scales the point to length 1. A zero point stays as it is. */
  normalize(): this {
    const length = Math.sqrt(this.x * this.x + this.y * this.y);
    return length === 0 ? this : this.setTo(this.x / length, this.y / length);
  }

  toString(): string {
    return `${this.x},${this.y}`;
  }
}
