import type { DartsVoData } from '#features/darts/DartsVoData';
import type { ImmortalVoData } from '#features/immortal/ImmortalVoData';
import type { MartialArtsVoData } from '#features/martialArts/model/MartialArtsVoData';
import type { PetVo } from '#features/pet/model/PetVo';
import type { Enum } from '#framework/core/Enum';
import type { LineupTabType } from './LineupTabType';

/** How a mode wants the editor. Each mode has a class of this shape, which must not be a singleton. */
export interface LineupPreset {
  /** Its name is the key of `LineupPresetSettingLO`. */
  lineupType: Enum;
  /** This number and the next list replace those of the table. */
  lineupNum?: number;
  excludes?: readonly LineupTabType[];
  confirmText?: string;
  /** Set by the editor before `onConfirm` and `onClose`. */
  isChanged?: boolean;

  /** `onConfirm` and `onClose` decide whether and when the editor saves and closes, by calling `done`. */
  onConfirm?(done: () => void): void;
  onClose?(done: () => void): void;
  onExit?(): void;

  /** A list that these return replaces the candidates. */
  onGetMainMA?(type: string, list: MartialArtsVoData[]): MartialArtsVoData[] | undefined;
  onGetSubMA?(type: string, list: MartialArtsVoData[]): MartialArtsVoData[] | undefined;
  onGetPets?(list: PetVo[]): PetVo[] | undefined;
  onGetImmortal?(list: ImmortalVoData[]): ImmortalVoData[] | undefined;
  onGetDarkArts?(list: DartsVoData[]): DartsVoData[] | undefined;
}

export type LineupPresetClass = new () => LineupPreset;
