import { BattleMsg } from '#battle/net/BattleMsg';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { blockTouches } from '#ui/base/blockTouches';
import type { CBasePanel } from '#ui/base/CBasePanel';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { UIUtil } from '#ui/UIUtil';
import { OpenUITable } from '../opening/OpenUITable';
import { FunctionOnMgr } from '../unlock/FunctionOnMgr';
import { MainBottomAreaSceneH } from './MainBottomAreaScene.h';
import { MainBottomBtn } from './MainBottomBtn';
import type { MainBottomHangBtn } from './MainBottomHangBtn';
import { WINDOW_EVENTS } from './windowEvents';

/** The bar along the lower edge. It is visible over the main scene and over the hubs that it opens. */
@component('MainBottomAreaScene')
export class MainBottomAreaScene extends MainBottomAreaSceneH {
  override useSceneStack = false;
  override ignoreClose = true;
  override stopPropagation = false;
  /** If two hubs are visible at once, the later one in this list counts as selected. */
  readonly infos: readonly string[] = [
    UiId.CULTIVATE_ENTER,
    UiId.GAMEPLAY_LIST,
    UiId.CORPS,
    UiId.MARTIAL_ARTS_ENTER,
    UiId.INSTALLATION,
    UiId.SLG,
  ];
  private readonly buttons = new Map<string, MainBottomBtn>();
  private selectedUiId: string | undefined;

  /** The open bar, visible or not. */
  static get ins(): MainBottomAreaScene | null {
    return WindowMgr.getPopView(MainBottomAreaScene);
  }

  override onInit(): void {
    blockTouches(this.barImg.node, true);
    UIUtil.findComponent(this.entryBox, MainBottomBtn, (button) => this.buttons.set(button.uiid, button));
    for (const uiId of this.infos) this.getComp(uiId)?.init(OpenUITable.ins.get(uiId)?.viewCls);
  }

  override regView(): void {
    this.regViewFun(WindowMgr.ins, WINDOW_EVENTS, this.checkView);
    this.regViewFun(BattleRoomMgr.ins, [BattleMsg.FINISH, BattleRoomMgr.BACK_OUT], this.checkView);
    this.regViewFun(PlayerModule.ins, [PlayerMsg.PLAYER_EXP_CHANGE, PlayerMsg.PLAYER_LEVEL_CHANGE], this.showExp);
  }

  override onShow(): void {
    this.checkView();
    FunctionOnMgr.ins.checkFunctionInStack();
  }

  /** Finds out which entry is selected, whether the bar is visible, and over which scene. */
  checkView(): void {
    let hub: CBasePanel | null = null;
    this.selectedUiId = undefined;
    for (const uiId of this.infos) {
      const scene = shownScene(uiId);
      const button = this.getComp(uiId);
      if (button) button.select = !!scene;
      if (!scene) continue;
      hub = scene;
      this.selectedUiId = uiId;
    }
    this.visible = !!hub || MainUIMgr.ins.isInMain();
    this.standOver(hub ?? shownScene(UiId.MAIN_ENTER));
    if (hub) WindowMgr.ins.eventSelectViewEnd();
    this.showExp();
  }

  getComp(uiId: string): MainBottomBtn | undefined {
    return this.buttons.get(uiId);
  }

  getHomeBtn(): MainBottomHangBtn {
    return this.homeBtn;
  }

  getSelectBtn(): MainBottomBtn | undefined {
    return this.selectedUiId === undefined ? undefined : this.getComp(this.selectedUiId);
  }

  /** Puts the bar right above a scene, and so below the windows that the scene has opened. */
  private standOver(scene: CBasePanel | null): void {
    if (scene?.node.parent !== this.node.parent) return;
    const below = scene.node.getSiblingIndex();
    const own = this.node.getSiblingIndex();
    if (own !== below + 1) this.node.setSiblingIndex(own < below ? below : below + 1);
  }

  private showExp(): void {
    const { playerExp, curLO } = PlayerModule.ins;
    this.expNode.visible = this.selectedUiId === undefined;
    this.expImg.progress = curLO?.exp ? playerExp / curLO.exp : 1;
  }
}

function shownScene(uiId: string): CBasePanel | null {
  const view = OpenUITable.ins.get(uiId)?.viewCls;
  return view ? WindowMgr.getPopUp(view) : null;
}
