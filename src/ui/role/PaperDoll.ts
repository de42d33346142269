import type { WeaponType } from './WeaponType';

/** The files and parts of a figure made of a body, a head and weapons. */
export interface PaperDoll {
  spine: string;
  /** The material for its parts. */
  mat: string;
  /** The table with the place of each variant of a part in the texture. */
  uv: string;
  /** The texture with the variants. */
  skin: string;
  /** The name of the head. */
  touName: string;
  wuqi: WeaponType;
  roleName: string;
}

/** Offset of a variant from the first one in the texture, in multiples of its size. */
export interface PartShift {
  x: number;
  y: number;
}

/** By the part, then by the variant. */
export type PartTable = Record<string, Record<string, PartShift>>;
