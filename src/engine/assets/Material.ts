import { Asset } from './Asset';

/** How a renderer draws: an effect by name with its properties and switches. */
export class Material extends Asset {
  /** Increases with every change, so that a renderer knows whether it is up to date. */
  version = 0;
  readonly properties = new Map<string, unknown>();
  readonly defines = new Map<string, boolean | number>();

  constructor(
    readonly effect: string,
    /** The shared material of which this one is a copy. */
    readonly parent: Material | null = null,
  ) {
    super();
  }

  /** Creates an independent material with the same effect and values. */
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

  /** Whether both materials look alike, so that one draw call can use both. */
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

/** Compares colours by value, assets by identity. */
function isSameValue(a: unknown, b: unknown): boolean {
  if (a === b) return true;
  if (!isPlain(a) || !isPlain(b)) return false;
  const names = Object.keys(a);
  return names.length === Object.keys(b).length && names.every((name) => a[name] === b[name]);
}

function isPlain(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
}
