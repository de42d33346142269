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
}
