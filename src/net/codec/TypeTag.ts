/** The kind of a value, in the high four bits of its tag byte. Both ends of the wire must agree on these. */
export const TypeTag = {
  NULL: 0x00,
  BOOLEAN: 0x10,
  NUMBER: 0x20,
  STRING: 0x30,
  BYTE_ARRAY: 0x40,
  DATE_TIME: 0x50,
  ENUM: 0x60,
  ARRAY: 0x70,
  COLLECTION: 0x80,
  MAP: 0x90,
  OBJECT: 0xa0,
} as const;

export type TypeTag = (typeof TypeTag)[keyof typeof TypeTag];
