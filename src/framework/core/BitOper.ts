/** A set of flags in the bits 0 to 30 of a number. Mutating operations return the value itself. */
export class BitOper {
  /** Scratch value for one-off tests: set it, test it, leave it. */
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

  /** Clears the mask's bits, but only when all of them are set. */
  subState(mask: number): this {
    if (this.has(mask)) this.state &= ~mask;
    return this;
  }

  /** Clears each bit of the other value, whichever of them are set here. */
  sub(other: BitOper): this {
    this.state &= ~other.state;
    return this;
  }

  /** This value with the other's bits added. The result is overwritten by the next `plus` or `reduce`, unless `fresh`. */
  plus(other: BitOper, fresh = false): BitOper {
    return this.result(fresh).setState(this.state | other.state);
  }

  /** This value without the other's bits; see `plus` for the result. */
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

  /** As `forEach`, until `visit` returns false. */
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
