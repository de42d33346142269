import type { SheetKind } from './LOType';

/** Entries of the table archive beside the rows. */
export const ENTRY = { version: 'ver', structures: 'dts', catalogue: 'cls' } as const;

// Control characters, which no text of a table contains.
export const BIGSHEET_SPLITFLAG = '\u0001';
export const BigSmallSHEET_SPLITFLAG = '\u0002';
export const SMALLSHEET_SPLITFLAG = '\u0003';
export const BODY_SPLITFLAG = '\u0004';
export const TEXT_SPLITFLAG = '\u0005';

/** A column as the archive describes it. */
export interface FieldBody {
  readonly name: string;
  /** Type tokens from the outside in. */
  readonly chain: readonly string[];
}

/** A part of a table that is stored, and decoded, on its own. */
export interface SubSheetBody {
  /** The archive entry that holds the rows. */
  readonly entry: string;
  readonly kind: SheetKind;
  /** Texts of the sub-sheet, still joined; the rows hold their numbers. */
  readonly strings: string;
  readonly languageTexts: string;
  readonly fields: readonly FieldBody[];
}

export interface SheetBody {
  /** Place of the table in the catalogue. */
  readonly index: number;
  readonly subSheets: readonly SubSheetBody[];
}

export function parseFields(text: string): FieldBody[] {
  if (text === '') return [];
  return text.split('|').map((field) => {
    const [name = '', ...chain] = field.split('^');
    return { name, chain };
  });
}

export function formatFields(fields: readonly FieldBody[]): string {
  return fields.map(({ name, chain }) => [name, ...chain].join('^')).join('|');
}
