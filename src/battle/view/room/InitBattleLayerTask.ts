import { RenderLayer } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { HangChapterSettingLO } from '#tables/hang/HangChapterSettingLO';
import { LayerType } from '#ui/layers/LayerType';
import { createView } from '#ui/layout/bind';
import { UIUtil } from '#ui/UIUtil';
import { HangModule } from '../../modes/hang/HangModule';
import { BattleType } from '../../sim/data/BattleType';
import type { BattleCameraController } from '../camera/BattleCameraController';
import { POP_VIEWS } from '../pops/UnitPopComp';
import { BattleStage } from '../stage/BattleStage';
import type { BaseBattleScene } from './BaseBattleScene';
import { BattleRoomMgr } from './BattleRoomMgr';
import type { RoomHud } from './RoomHud';

export const DEFAULT_MAP = 'DJ';
/** Gives new views some frames to set their positions. */
const SETTLING_FRAMES = 2;

/** Creates a room's stage, landscape and HUD. Stage and HUD are kept for the room's later battles. */
export class InitBattleLayerTask {
  /** Doesn't show the room yet, which `setActive` does. */
  static async run(
    room: BaseBattleScene,
    hudClass: (new () => RoomHud) | null,
    cameraClass?: new () => BattleCameraController,
  ): Promise<void> {
    room.node ??= BattleStage.create(cameraClass);
    const { node: stage, camera } = room;
    camera.init(room, RenderLayer.BATTLE);
    if (!stage.node.parent) {
      stage.node.name = room.battleType;
      UIUtil.changeUILayer(stage.node, room.layer);
      camera.setActive(false);
      App.root.addChild(stage);
    }
    room.spaceLayer.updateRoom(room);
    room.battleMap.init(room);
    room.poolMgr.init(POP_VIEWS);
    if (hudClass) {
      room.uiLayer ??= createView(hudClass);
      room.uiLayer.visible = room.active;
      App.gui.getLayerByName(LayerType.BATTLE)?.addChildLast(room.uiLayer);
    }
    InitBattleLayerTask.setMap(room);
    await TimeWaitFor.WaitForFrame(SETTLING_FRAMES);
  }

  /** Uses the feature's landscape. The boss of a chapter is fought in that of the chapter. */
  static setMap({ data, battleMap }: BaseBattleScene): void {
    const isOfChapter = data.battleType === BattleType.HANG.name && !data.isPlayReprot;
    const chapter = isOfChapter ? HangChapterSettingLO.get(HangModule.ins.curChapter) : undefined;
    const { bgImg = '', effectURL = '' } = data.battleSettingLO ?? {};
    const landscape = BattleRoomMgr.ins.getLandscape(data.battleType) ?? chapter ?? { mapId: bgImg, effectURL };
    battleMap.setMap(landscape.mapId || DEFAULT_MAP);
    battleMap.setEffect(landscape.effectURL);
  }
}
