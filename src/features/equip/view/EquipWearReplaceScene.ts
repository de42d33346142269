import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { MainPlace } from '#main/scene/MainPlace';
import { MainScene } from '#main/scene/MainScene';
import { panelsOver, takesAllTouches } from '#main/scene/panelsOver';
import type { CBasePanel } from '#ui/base/CBasePanel';
import { CBaseScene } from '#ui/base/CBaseScene';
import { LayerType } from '#ui/layers/LayerType';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { bind } from '#ui/layout/bind';
import { image, view } from '#ui/layout/pieces';
import { EquipDetailState, type EquipOptions } from '../EquipDetailState';
import { EquipModule } from '../EquipModule';
import { EquipMsg } from '../EquipMsg';
import { EquipPairView } from './EquipPairView';

declare module '#model/openView' {
  interface Views {
    EquipWearReplaceScene: typeof EquipWearReplaceScene;
  }
}

const REDRAWN_BY = [
  EquipMsg.EQUIP_CHANGE,
  EquipMsg.DECOMPOSE_EQUIP_CHANGE,
  EquipMsg.WEAR_DECOMPOSE_EQUIP_CHANGE,
  EquipMsg.EQUIP_RECONNECT,
];

/** The buttons keep off the task bar, for which a finger may be on its way when the offer comes. */
const TASK_BAR_TOP = MainPlace.taskBar.wbottom + 112;
const PAPER_BELOW_BUTTONS = 40;
/** A higher offer would leave no room above it for what the last piece has changed. */
const MAX_HEIGHT = 740;

const EquipWearReplaceSceneH = bind(CBaseScene, {
  shadeImg: image('ui_mask', { sidedAlign: -200, stretch: true }),
  pairView: view(
    () => EquipPairView,
    { wcenterX: 0, wbottom: TASK_BAR_TOP - PAPER_BELOW_BUTTONS, visible: false },
    { maxHeight: MAX_HEIGHT },
  ),
});

/** The offer of a new piece. Only a decision leaves it. */
@component('EquipWearReplaceScene')
export class EquipWearReplaceScene extends EquipWearReplaceSceneH {
  override useSceneStack = false;
  private equipId: Id = 0;
  /** The piece that is shown. It changes when a better one drops. */
  private shownId: Id = 0;
  private options: EquipOptions | undefined;
  private shownAt = 0;

  static override openUI(id: Id, options: EquipOptions): void {
    WindowMgr.addPopUpNoLoadingUI(EquipWearReplaceScene, null, LayerType.UI_UP, id, options);
  }

  override regView(): void {
    this.regViewFun(EquipModule.ins, REDRAWN_BY, this.showPiece);
    this.regViewFun(WindowMgr.ins, WindowMgr.OPEN_FULL, this.giveWay);
  }

  override onRefresh(id: Id, options: EquipOptions): void {
    this.equipId = id;
    this.options = options;
    this.showPiece();
  }

  override onHide(): void {
    this.pairView.visible = false;
    this.shownId = 0;
  }

  /** How long the piece has been there. */
  get shownMs(): number {
    return App.timer.currTimer - this.shownAt;
  }

  get wearBtn() {
    return this.pairView.replaceView.getWearBtn();
  }

  /** Closes for a scene, story or celebration that was on its way when the offer was made, which then comes again. */
  private giveWay(): void {
    const main = WindowMgr.getPopUp(MainScene);
    const isRival = (panel: CBasePanel) => panel !== this && panel instanceof CBaseScene && takesAllTouches(panel);
    if (!main || panelsOver(main).some(isRival)) this.closeSelf();
  }

  private showPiece(): void {
    const piece = EquipModule.ins.getEquipVo(this.equipId);
    if (!piece || piece.isWear) {
      this.timer.frameOnce(1, this, this.closeSelf);
      return;
    }
    this.timer.clear(this, this.closeSelf);
    const best = EquipModule.ins.getPackEquipToType(piece.type) ?? piece;
    if (best.id !== this.shownId) this.shownAt = App.timer.currTimer;
    this.shownId = best.id;
    this.pairView.visible = true;
    this.pairView.onUpdate(best, EquipDetailState.CANDIDATE, this.options);
  }
}
