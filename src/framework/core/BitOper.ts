/** A set of flags in the bits 0 to 30 of a number. Mutating operations return the value itself. */
export class BitOper {
  /** A shared instance for a single test. Its value isn't kept. */
  static readonly TEMP = new BitOper();

  private scratch: BitOper | undefined;

  constructor(public state = 0) {}

  init(state: number): this {
    return this.setState(state);
  }

  setState(state: number): this {
    this.state = state;
    return this;
  }

  set(other: BitOper): this {
    return this.setState(other.state);
  }

  /** Whether every bit of the mask is set. */
  has(mask: number): boolean {
    return (this.state & mask) === mask;
  }

  addState(mask: number): this {
    this.state |= mask;
    return this;
  }

  add(other: BitOper): this {
    return this.addState(other.state);
  }

  /** Clears the mask's bits if all of them are set, otherwise none. */
  subState(mask: number): this {
    if (this.has(mask)) this.state &= ~mask;
    return this;
  }

  /** Clears all bits that the other value has. */
  sub(other: BitOper): this {
    this.state &= ~other.state;
    return this;
  }

  /** This value with the other's bits added. The next `plus` or `reduce` overwrites the result, unless `fresh`. */
  plus(other: BitOper, fresh = false): BitOper {
    return this.result(fresh).setState(this.state | other.state);
  }

  /** Returns this value without the other's bits. For the result see `plus`. */
  reduce(other: BitOper, fresh = false): BitOper {
    return this.result(fresh).setState(this.state & ~other.state);
  }

  /** Whether the other value has a bit that this one lacks. */
  check(other: BitOper): boolean {
    return (other.state & ~this.state) !== 0;
  }

  equals(other: BitOper): boolean {
    return this.state === other.state;
  }

  equalState(state: number): boolean {
    return this.state === state;
  }

  copy(): BitOper {
    return new BitOper(this.state);
  }

  /** Visits the set bits from the lowest to the highest. */
  forEach(visit: (bit: number, isSet: true, index: number) => void): void {
    this.forBreakEach((bit, isSet, index) => {
      visit(bit, isSet, index);
      return true;
    });
  }

  /** Like `forEach`, but stops when `visit` returns false. */
  forBreakEach(visit: (bit: number, isSet: true, index: number) => boolean): void {
    const { state } = this;
    for (let index = 0; index <= 30; index++) {
      const bit = 1 << index;
      if ((state & bit) !== 0 && !visit(bit, true, index)) return;
    }
  }

  disposeObj(): void {
    this.state = 0;
  }

  destroy(): void {
    this.state = 0;
  }

  private result(fresh: boolean): BitOper {
    if (fresh) return new BitOper();
    this.scratch ??= new BitOper();
    return this.scratch;
  }
}
