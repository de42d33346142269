import { RenderLayer } from '#engine/scene/NodeEvent';
import { SkeletonData } from '#engine/spine/SkeletonData';
import { App } from '#framework/App';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { HangChapterSettingLO } from '#tables/hang/HangChapterSettingLO';
import { UIUtil } from '#ui/UIUtil';
import { HangBattleHelper } from '../../modes/hang/HangBattleHelper';
import { HangModule } from '../../modes/hang/HangModule';
import type { IdleInitRecord } from '../../sim/data/BattleRecords';
import { BattleMap } from '../map/BattleMap';
import { POP_VIEWS } from '../pops/UnitPopComp';
import { BattleStage } from '../stage/BattleStage';
import type { CHBattleScene } from './CHBattleScene';
import { CHUnitMgr } from './CHUnitMgr';
import { WingFollowComp } from './WingFollowComp';

/** Keeps the screen covered for some frames, in which the landscape is drawn for the first time. */
const WARM_UP_FRAMES = 2;
/** The pictures of each layer that are visible at the start. The others are loaded while the hero walks. */
const SEEN_FIRST = 2;
/** Raises the road above the buttons of the main scene. */
const CAMERA_Y = -220;
/** Lowers the names of great martial arts, as the wave bar would cover them. */
const CAPTION_Y = -136;

/** Creates the stage of the idle battle and the landscape of the chapter. */
export class CHInitBattleLayerTask {
  /** Settles when landscape and figures have loaded, as the game would otherwise open with shadows only. */
  static async run(room: CHBattleScene, fighters: IdleInitRecord | null): Promise<void> {
    await Promise.all([
      CHInitBattleLayerTask.preLoadMap(HangModule.ins.curChapter),
      CHInitBattleLayerTask.preLoadFigures(fighters),
    ]);
    // Loaded without waiting, as the monsters appear a moment later.
    void App.loader.load(HangBattleHelper.firstMonsters(), SkeletonData);
    room.node ??= CHInitBattleLayerTask.createStage(room);
    room.spaceLayer.updateRoom(room);
    room.battleMap.init(room);
    room.poolMgr.init(POP_VIEWS);
    CHInitBattleLayerTask.setMap(room);
    await TimeWaitFor.WaitForFrame(WARM_UP_FRAMES);
  }

  static setMap({ battleMap }: CHBattleScene): void {
    const chapter = HangChapterSettingLO.get(HangModule.ins.curChapter);
    if (!chapter) return;
    battleMap.setMap(chapter.mapId);
    battleMap.setEffect(chapter.effectURL);
  }

  /** Starts loading the landscape while the rest of the game is being built. */
  static fetchMapAhead(chapter: number): void {
    const mapId = HangChapterSettingLO.get(chapter)?.mapId;
    if (mapId) App.loader.fetchAhead(BattleMap.pictureNames(mapId, SEEN_FIRST));
  }

  static async preLoadMap(chapter: number): Promise<void> {
    const mapId = HangChapterSettingLO.get(chapter)?.mapId;
    if (mapId) await BattleMap.preloadLoadMap(mapId, SEEN_FIRST);
  }

  /** Releases a landscape that was loaded in vain. As it was never shown, nothing else releases it. */
  static async dropMap(chapter: number): Promise<void> {
    const mapId = HangChapterSettingLO.get(chapter)?.mapId;
    const pictures = mapId ? await App.loader.preload(BattleMap.pictureNames(mapId, SEEN_FIRST)) : [];
    for (const picture of pictures) picture?.destroyImmediately();
  }

  private static async preLoadFigures(fighters: IdleInitRecord | null): Promise<void> {
    const units = [fighters?.mainRole, fighters?.partner];
    const names = units.map((unit) => unit && CHUnitMgr.skinOf(unit.data)?.URL);
    const known = [...names, WingFollowComp.petUrl].flatMap((name) => name || []);
    await App.loader.preload(known, SkeletonData);
  }

  private static createStage(room: CHBattleScene): BattleStage {
    const stage = BattleStage.create();
    stage.camera.verticalOffset = CAMERA_Y;
    stage.screenUpLayer.y = CAPTION_Y;
    stage.camera.init(room, RenderLayer.BATTLE);
    UIUtil.changeUILayer(stage.node, room.layer);
    App.root.addChild(stage);
    return stage;
  }
}
