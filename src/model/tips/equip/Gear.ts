import type { AttrValue } from '../../attribute/AttrValue';

/** A piece of gear as the views of tips see it; its class belongs to the gear's feature. */
export interface Gear {
  readonly quality: number;
  readonly equipLv: number;
  readonly lo: { readonly type: number };
  /** No piece stands behind the record. */
  isEmpty(): boolean;
  getName(): string;
  getShowImg(): string;
  getEffUrl(): string | undefined;
  getQuailtyLo(): { readonly name: string } | undefined;
  /** One of its base attributes, or of the special ones. */
  equipAttr(isBase: boolean, type: string): AttrValue | undefined;
  clickHandler(isDetailed?: boolean): void;
}
