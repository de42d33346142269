import { BaseLO } from './BaseLO';
import type { Columns } from './Field';
import { LOType } from './LOType';

const NOTHING: Readonly<Record<string, unknown>> = Object.freeze({});

/** The handle of a table of constants: each constant is a member of it, undefined until the tables have arrived. */
export class ValueLO<C extends Columns = Columns> extends BaseLO<C> {
  readonly type = LOType.TYPECV;
  private decoded: Readonly<Record<string, unknown>> | undefined;

  constructor(sheetName: string, columns: C) {
    super(sheetName, columns);
    for (const name of Object.keys(columns)) this.initCV(name);
  }

  /** Adds one member that reads the constant of that name. */
  initCV(name: string): void {
    if (name in this) throw new Error(`${this.sheetName}: a constant cannot be named ${name}`);
    Object.defineProperty(this, name, { enumerable: true, configurable: true, get: () => this.constants[name] });
  }

  get(name: string): unknown {
    const { constants } = this;
    return Object.hasOwn(constants, name) ? constants[name] : undefined;
  }

  /** False also for 0, false and the empty text. */
  has(name: string): boolean {
    return Boolean(this.get(name));
  }

  override forget(): void {
    this.decoded = undefined;
  }

  private get constants(): Readonly<Record<string, unknown>> {
    this.decoded ??= BaseLO.source?.constantsOf(this.sheetName);
    return this.decoded ?? NOTHING;
  }
}
