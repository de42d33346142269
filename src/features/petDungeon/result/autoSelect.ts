import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { storedJson } from '#model/clientData/storedJson';
import { QualityUtil } from '#model/quality/QualityUtil';
import type { TableRow } from '#tables/core/TableRow';
import { PetDungeonItemTypeConfigLO } from '#tables/petDungeon/PetDungeonItemTypeConfigLO';
import { CommonMenuData } from '#ui/widgets/menu/CommonMenuData';

export type ItemType = TableRow<typeof PetDungeonItemTypeConfigLO>;

/** What the player wants of a kind of reward. */
export interface Wanted {
  isSelect: boolean;
  /** `ALL`, or the `keyOf` one thing. */
  type: string;
}

/** What the player wants, by the id of the kind. */
export type AutoSelectSetting = Record<string, Wanted>;

export const ALL = 'ALL';
const AUTO_SELECT_SETTING_KEY = 'PET_DUNGEON_AUTO_SELECT';

export const keyOf = ({ code, type }: { code: number; type: string }): string => `${code}_${type}`;

/** The player's setting, which all seasons share; nothing before it was first saved. */
export function getAutoSelectSetting(): AutoSelectSetting | undefined {
  return storedJson(AUTO_SELECT_SETTING_KEY) as AutoSelectSetting | undefined;
}

export function saveAutoSelectSetting(setting: AutoSelectSetting): void {
  ClientDataModule.ins.setValue(AUTO_SELECT_SETTING_KEY, JSON.stringify(setting));
}

/** The `keyOf` everything that is wanted. */
export function wantedKeys(setting: AutoSelectSetting): Set<string> {
  const wanted = Object.entries(setting).filter(([, { isSelect }]) => isSelect);
  return new Set(
    wanted.flatMap(([id, { type }]) =>
      type === ALL ? (PetDungeonItemTypeConfigLO.get(Number(id))?.itemRews?.list ?? []).map(keyOf) : type,
    ),
  );
}

/** All things of the kind, or one quality of it. There is nothing to choose in a kind of one thing. */
export function getMenuInfo({ itemRews }: ItemType): CommonMenuData[] {
  const parsers = itemRews?.parserList ?? [];
  if (parsers.length <= 1) return [];
  const each = parsers.map((parser) => new CommonMenuData(QualityUtil.qualityName(parser.quality), 0, keyOf(parser)));
  return [new CommonMenuData('全部', 0, ALL), ...each];
}
