import { Asset } from './Asset';

/** How a renderer draws: an effect by name with its properties and switches. */
export class Material extends Asset {
  /** Grows with every change, so that a renderer can tell whether it is up to date. */
  version = 0;
  readonly properties = new Map<string, unknown>();
  readonly defines = new Map<string, boolean | number>();

  constructor(
    readonly effect: string,
    /** The shared material that this one was copied from. */
    readonly parent: Material | null = null,
  ) {
    super();
  }

  /** An independent material with the same effect and values. */
  copy(): Material {
    const copy = new Material(this.effect, this.parent ?? this);
    copy.name = this.name;
    for (const [name, value] of this.properties) copy.properties.set(name, value);
    for (const [name, value] of this.defines) copy.defines.set(name, value);
    return copy;
  }

  setProperty(name: string, value: unknown): this {
    if (this.properties.get(name) === value) return this;
    this.properties.set(name, value);
    this.version++;
    return this;
  }

  getProperty(name: string): unknown {
    return this.properties.get(name);
  }

  define(name: string, value: boolean | number): this {
    if (this.defines.get(name) === value) return this;
    this.defines.set(name, value);
    this.version++;
    return this;
  }

  /** Whether both draw alike, so that what they draw can go out together. */
  looksLike(other: Material): boolean {
    if (other === this) return true;
    if ((this.parent ?? this) !== (other.parent ?? other) || this.effect !== other.effect) return false;
    return hasSameValues(this.properties, other.properties) && hasSameValues(this.defines, other.defines);
  }
}

function hasSameValues(a: ReadonlyMap<string, unknown>, b: ReadonlyMap<string, unknown>): boolean {
  if (a.size !== b.size) return false;
  for (const [name, value] of a) if (!isSameValue(value, b.get(name))) return false;
  return true;
}

/** Colours are compared by what they hold, assets by identity. */
function isSameValue(a: unknown, b: unknown): boolean {
  if (a === b) return true;
  if (!isPlain(a) || !isPlain(b)) return false;
  const names = Object.keys(a);
  return names.length === Object.keys(b).length && names.every((name) => a[name] === b[name]);
}

function isPlain(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
}
