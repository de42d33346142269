import type { PlayerCardInfo } from '#features/martialArts/view/cell/MartialArtsBaseCell';
import type { Id } from '#framework/requests/Commands';
import type { CorpsFlag } from '../guild/CorpsFlagBaseCell';

/** What lists and profiles show of a player. */
export interface PlayerBaseVo {
  id: Id;
  name: string;
  level: number;
  icon: number;
  iconOutLine: number;
  title?: number | null;
  /** The player's realm, which is shown when they wear no title. */
  boundary?: number | null;
  /** Fight power. */
  score?: number;
  roleId: number;
}

/** What the server tells of another player. Features that they have not begun are absent or empty. */
export interface OtherPlayerInfo {
  playerBaseVo: PlayerBaseVo;
  shortId: number;
  /** Row of `HangBlocksSettingLO`. */
  blockId: number;
  corpsInfo?: (CorpsFlag & { name: string }) | null;
  /** The martial arts of the lineup, by slot. */
  deployInfo?: Record<'mainSlotInfos' | 'assistSlotInfos', Record<number, PlayerCardInfo | null> | null> | null;
  wingInfo?: { skinId: number } | null;
  petShowInfoVo?: {
    battlePet?: { baseId: number; level: number } | null;
    assistPets?: Record<number, { baseId: number; stageLv: number; level: number }> | null;
  } | null;
  immortalVos?: { configId: number; level: number }[] | null;
  equipmentMap?: Record<number, { configId: number; level: number; refineLevel: number }> | null;
  dartsThumbnailMap?: Record<number, { baseId: number; level: number }> | null;
}
