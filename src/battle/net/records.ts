import type { BattleModuleIdx as Idx } from '#net/protocol/BattleModuleIdx';
import type { BattleMAInfoVo } from '../sim/data/BattleInitInfo';
import type { BattleUploadVo } from '../sim/data/BattleRecords';
import type { BattleEndVo } from '../view/room/BattleReport';

/** What players can see of an enemy before the battle. */
export interface MonsterLineup {
  fighterModelInfo: { name?: string; fight: number; modelId: string | number; roleId?: string | number };
  maInfoVos?: BattleMAInfoVo[] | null;
  specialSkillIds?: string[] | null;
}

export interface BattleCommands {
  /** The server wants this id as text, but those in lists as numbers. */
  [Idx.VIEW_MONSTER_LINEUP](args: { monsterId: string }): MonsterLineup;
  [Idx.VIEW_MONSTERS_LINEUP](args: { monsterIds: readonly number[] }): MonsterLineup[];
  [Idx.START_BATTLE](): unknown;
  [Idx.SKIP_BATTLE](): unknown;
  [Idx.NEXT_ACTION](): unknown;
  [Idx.MANUAL_SKILL](): unknown;
  [Idx.UPLOAD_BATTLE_RESULT](args: { vo: BattleUploadVo }): BattleEndVo;
  [Idx.EXIT_BATTLE_SCENE](args: { battleSceneId: number }): void;
  [Idx.GET_LITTLE_MONSTER_INFO](args: { monsterId: number; index: number }): MonsterLineup;
}
