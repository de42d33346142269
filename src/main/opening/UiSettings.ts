import { SingletonM } from '#framework/decorators';
import { UiId } from '#framework/UiId';
import type { TableRow } from '#tables/core/TableRow';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { MORE_TYPE, UiSettingType } from './UiSettingType';

export type UiSetting = TableRow<typeof UiSettingLO>;

/** Menus for functions that can only be opened from one, used if their rows name none. */
const USUAL_TYPES: Readonly<Record<string, string>> = {
  [UiId.BODBIDHARMA_TRAIL]: UiSettingType.LEFT_IN,
  [UiId.MAINLINE_PASS_ENTER]: MORE_TYPE,
  [UiId.TIGER_MACHINE]: UiSettingType.LEFT_IN,
  [UiId.TREASURE_BOX]: MORE_TYPE,
};

/** Selects rows of `UiSettingLO` for the menus. The table never changes, so every answer is kept. */
@SingletonM
export class UiSettings {
  declare static readonly ins: UiSettings;

  private readonly byType = new Map<string, readonly UiSetting[]>();
  private readonly sorted = new Map<string, readonly UiSetting[]>();

  /** The rows whose `type`, or default type, contains the text, in table order. */
  static getByType(kind: string): readonly UiSetting[] {
    return kept(UiSettings.ins.byType, kind, rowsOfType);
  }

  /** The same rows in the order in which a menu shows them. */
  static getSorted(kind: string): readonly UiSetting[] {
    return kept(UiSettings.ins.sorted, kind, sortedRowsOfType);
  }

  /** The parts of `type` that follow the placement. */
  static modifiers(row: UiSetting): readonly string[] {
    return row.type.split('.').slice(1);
  }

  /** The children of a storage box. Ids without a row are left out. */
  static childrenOf(row: UiSetting): UiSetting[] {
    return (row.storageBoxData ?? []).flatMap((uiId) => UiSettingLO.get(uiId) ?? []);
  }
}

/** The caption of a button. A title may have a second part for a tab, after a "|", which is left out. */
export function captionOf(row: UiSetting): string {
  const end = row.title.indexOf('|');
  return end < 0 ? row.title : row.title.slice(0, end);
}

export function bySort(a: { sort: number }, b: { sort: number }): number {
  return a.sort - b.sort;
}

function rowsOfType(kind: string): readonly UiSetting[] {
  return UiSettingLO.getAll().filter(({ id, type }) => (type || USUAL_TYPES[id])?.includes(kind));
}

function sortedRowsOfType(kind: string): readonly UiSetting[] {
  return [...UiSettings.getByType(kind)].sort(bySort);
}

function kept<T>(answers: Map<string, T>, kind: string, find: (kind: string) => T): T {
  const answer = answers.get(kind) ?? find(kind);
  answers.set(kind, answer);
  return answer;
}
