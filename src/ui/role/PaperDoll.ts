import type { WeaponType } from './WeaponType';

/** The files and parts of a figure that is put together from a body, a head and weapons. */
export interface PaperDoll {
  /** Its skeleton. */
  spine: string;
  /** The material that its parts are drawn with. */
  mat: string;
  /** The table that says where each variant of a part lies in the texture. */
  uv: string;
  /** The texture that holds the variants. */
  skin: string;
  /** Its head. */
  touName: string;
  wuqi: WeaponType;
  roleName: string;
}

/** How far a variant lies from the first one in the texture, in shares of its size. */
export interface PartShift {
  x: number;
  y: number;
}

/** By part, then by variant. */
export type PartTable = Record<string, Record<string, PartShift>>;
