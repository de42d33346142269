import type { Byte } from '#framework/core/Byte';

/** Reads and writes one kind of value in a file. Both are defined together, so that they always match. */
export interface Codec<T> {
  read(bytes: Byte): T;
  write(bytes: Byte, value: T): void;
}

export const u8: Codec<number> = { read: (bytes) => bytes.readUint8(), write: (bytes, n) => bytes.writeByte(n) };
export const i8: Codec<number> = { read: (bytes) => bytes.readByte(), write: (bytes, n) => bytes.writeByte(n) };
export const u16: Codec<number> = { read: (bytes) => bytes.readUint16(), write: (bytes, n) => bytes.writeUint16(n) };
export const i16: Codec<number> = { read: (bytes) => bytes.readInt16(), write: (bytes, n) => bytes.writeInt16(n) };
export const i32: Codec<number> = { read: (bytes) => bytes.readInt32(), write: (bytes, n) => bytes.writeInt32(n) };
export const f32: Codec<number> = { read: (bytes) => bytes.readFloat32(), write: (bytes, n) => bytes.writeFloat32(n) };
export const text: Codec<string> = {
  read: (bytes) => bytes.readVariable(),
  write: (bytes, s) => bytes.writeVariable(s),
};
export const flag: Codec<boolean> = mapped(i8, (stored) => stored === 1, Number);

/** Stores a value as another one. */
export function mapped<Stored, T>(
  stored: Codec<Stored>,
  afterReading: (value: Stored) => T,
  beforeWriting: (value: T) => Stored,
): Codec<T> {
  return {
    read: (bytes) => afterReading(stored.read(bytes)),
    write: (bytes, value) => stored.write(bytes, beforeWriting(value)),
  };
}

/** Stores a fraction as a whole number of parts. */
export function parts(stored: Codec<number>, partsOfOne: number): Codec<number> {
  return mapped(
    stored,
    (count) => count / partsOfOne,
    (value) => Math.round(value * partsOfOne),
  );
}

export function pair(each: Codec<number>): Codec<readonly [number, number]> {
  return {
    read: (bytes) => [each.read(bytes), each.read(bytes)],
    write: (bytes, values) => {
      for (const value of values) each.write(bytes, value);
    },
  };
}

/** Stores fields in the order of their names here. */
export function record<T extends object>(fields: { [Name in keyof T]: Codec<T[Name]> }): Codec<T> {
  const names = Object.keys(fields) as (keyof T)[];
  return {
    read: (bytes) => Object.fromEntries(names.map((name) => [name, fields[name].read(bytes)])) as T,
    write: (bytes, value) => {
      for (const name of names) fields[name].write(bytes, value[name]);
    },
  };
}

/** Stores a byte before the value that tells whether it exists. */
export function optional<T>(inner: Codec<T>): Codec<T | null> {
  return {
    read: (bytes) => (bytes.readByte() === 0 ? null : inner.read(bytes)),
    write: (bytes, value) => {
      flag.write(bytes, value !== null);
      if (value !== null) inner.write(bytes, value);
    },
  };
}

/** Null if the first number is `none`, which is then stored alone. */
export function unless<T>(first: Codec<number>, none: number, inner: Codec<T>): Codec<T | null> {
  return {
    read: (bytes) => {
      const start = bytes.pos;
      if (first.read(bytes) === none) return null;
      bytes.pos = start;
      return inner.read(bytes);
    },
    write: (bytes, value) => (value === null ? first.write(bytes, none) : inner.write(bytes, value)),
  };
}

export function counted<T>(count: Codec<number>, each: Codec<T>): Codec<T[]> {
  return {
    read: (bytes) => Array.from({ length: count.read(bytes) }, () => each.read(bytes)),
    write: (bytes, values) => {
      count.write(bytes, values.length);
      for (const value of values) each.write(bytes, value);
    },
  };
}

/** Stores up to 255 entries. An empty list is read as null. */
export function listOrNone<T>(each: Codec<T>): Codec<T[] | null> {
  return mapped(
    counted(u8, each),
    (values) => (values.length > 0 ? values : null),
    (values) => values ?? [],
  );
}
