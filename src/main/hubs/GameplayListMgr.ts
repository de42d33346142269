import { BattleType } from '#battle/sim/data/BattleType';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { UiId } from '#framework/UiId';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { captionOf } from '../opening/UiSettings';

const BUILDINGS: Readonly<Record<string, string>> = {
  [UiId.COPIES_BREAK]: 'jianzhu_8',
  [UiId.TOWER]: 'jianzhu_7',
  [UiId.ENDLESS]: 'jianzhu_6',
  [UiId.BODBIDHARMA_TRAIL]: 'jianzhu_6',
  [UiId.ARENA]: 'jianzhu_5',
  [UiId.ARENA_ENTER]: 'jianzhu_5',
  [UiId.RUNE_BOSS]: 'jianzhu_4',
  [UiId.CAVERN]: 'jianzhu_3',
  [UiId.TEAM_DUNGEON]: 'jianzhu_0',
  [UiId.ABATTOIR]: 'jianzhu_10',
  [UiId.EVILVALLEY]: 'jianzhu_10',
  [UiId.DARK_SINGLE]: 'jianzhu_9',
  [UiId.GROUP_ARENA]: 'jianzhu_1',
};

/** Modes whose battle goes on when the player leaves the screen. */
const BACKGROUND_BATTLES: Readonly<Record<string, string>> = {
  [UiId.COPIES_BREAK]: BattleType.DAILY_SINGLE.name,
  [UiId.TOWER]: BattleType.TOWER.name,
  [UiId.ENDLESS]: BattleType.ENDLESS.name,
};

/** What the gameplay list knows of a mode, by its UI id. */
export class GameplayListMgr {
  static getMessages(uiId: string): string {
    const row = UiSettingLO.get(uiId);
    return row ? captionOf(row) : '';
  }

  static getSpineName(uiId: string): string | undefined {
    return BUILDINGS[uiId];
  }

  static getIsAutoFighting(uiId: string): boolean {
    const type = BACKGROUND_BATTLES[uiId];
    return type !== undefined && !!BattleRoomMgr.ins.getBattleRoom(type)?.isBackOut;
  }
}
