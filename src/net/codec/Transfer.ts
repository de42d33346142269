import { Byte } from '#framework/core/Byte';
import { Pool } from '#framework/core/Pool';
import type { BaseProxy } from './BaseProxy';
import { Context } from './Context';
import type { EnumDef, TypeDef } from './definitions';
import { ProtocolDescription } from './ProtocolDescription';
import { ArrayProxy } from './proxy/ArrayProxy';
import { BooleanProxy } from './proxy/BooleanProxy';
import { ByteArrayProxy } from './proxy/ByteArrayProxy';
import { CollectionProxy } from './proxy/CollectionProxy';
import { DateProxy } from './proxy/DateProxy';
import { EnumProxy } from './proxy/EnumProxy';
import { MapProxy } from './proxy/MapProxy';
import { NullProxy } from './proxy/NullProxy';
import { NumberProxy } from './proxy/NumberProxy';
import { ObjectProxy } from './proxy/ObjectProxy';
import { StringProxy } from './proxy/StringProxy';

/**
 * Turns values into the bytes that travel between client and server, and back. Typed records and enums
 * need the server's description; until it is loaded, records go out as plain maps.
 */
export class Transfer {
  readonly number: NumberProxy;
  readonly string = new StringProxy();
  private readonly output = new Byte();
  private readonly proxies: BaseProxy[] = [];
  private description = new ProtocolDescription();

  /** A server sends fractions in 64 bits, and names the class also of records that it has not described. */
  constructor(isServer = false) {
    const map = new MapProxy(isServer);
    this.number = new NumberProxy(isServer);
    for (const proxy of [
      new NullProxy(),
      new BooleanProxy(),
      this.number,
      this.string,
      new ByteArrayProxy(),
      new DateProxy(),
      new EnumProxy(),
      new ArrayProxy(),
      new CollectionProxy(),
      map,
      new ObjectProxy(map, this.number),
    ]) {
      this.proxies[proxy.kind >> 4] = proxy;
    }
  }

  /** The codec's one output buffer: copy its bytes before the next call. */
  encode(value: unknown): Byte {
    const output = this.output.clear();
    output.endian = Byte.BIG_ENDIAN;
    this.withContext(output, (context) => context.setValue(value));
    return output;
  }

  /** One value from the buffer's position; null when nothing is left. Bytes that end too soon throw. */
  decode(buffer: Byte): unknown {
    buffer.endian = Byte.BIG_ENDIAN;
    if (buffer.bytesAvailable <= 0) return null;
    return this.withContext(buffer, (context) => context.getValue(buffer.readUint8()));
  }

  /** Replaces all definitions by those of an inflated protocol description. */
  describe(bytes: ArrayBuffer | Uint8Array): void {
    this.description = ProtocolDescription.parse(bytes);
  }

  getProxy(tag: number): BaseProxy | undefined {
    return this.proxies[tag >> 4];
  }

  getTypeIdx(code: number): TypeDef | undefined {
    return this.description.typesByCode.get(code);
  }

  getEnumIdx(code: number): EnumDef | undefined {
    return this.description.enumsByCode.get(code);
  }

  getTypeName(name: string): TypeDef | undefined {
    return this.description.typesByName.get(name);
  }

  getEnumName(name: string): EnumDef | undefined {
    return this.description.enumsByName.get(name);
  }

  /** The server's enum of that name, whatever its package is. */
  findEnum(simpleName: string): EnumDef | undefined {
    for (const definition of this.description.enumsByName.values()) {
      if (definition.name.split('.').at(-1) === simpleName) return definition;
    }
    return undefined;
  }

  private withContext<R>(buffer: Byte, run: (context: Context) => R): R {
    const context = Pool.get(Context, buffer, this);
    try {
      return run(context);
    } finally {
      Pool.recover(context);
    }
  }
}
