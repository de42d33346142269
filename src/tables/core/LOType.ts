/** Type tokens of columns, kinds of sheets and marks of decoded tables, as the table archive spells them. */
export const LOType = {
  Int: 'Int',
  UInt8: 'UInt8',
  Float: 'Float',
  string: 'string',
  Lang: 'Lang',
  boolean: 'boolean',
  Array: 'Array',
  Dict: 'Dict',
  /** Kind of a sheet: one record of named constants. */
  TYPECV: 'TYPECV',
  /** Kind of a sheet: many rows with an id. */
  TYPENORMAL: 'TYPENORMAL',
  /** Mark of a decoded table of constants. */
  CV: 'CV',
  /** Mark of a decoded table of rows. */
  NORMAL: 'NORMAL',
} as const;

export type SheetKind = typeof LOType.TYPECV | typeof LOType.TYPENORMAL;
