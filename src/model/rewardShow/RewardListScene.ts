import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { LayerType, type LayerTypeValue } from '#ui/layers/LayerType';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { prefabOf } from '#ui/layout/bind';
import { darken } from '#ui/layout/darken';
import { MASK_STYLE } from '#ui/layout/look';
import { UIUtil } from '#ui/UIUtil';
import { ShakeComp } from '#ui/widgets/ShakeComp';
import { RewardCell } from '../cell/RewardCell';
import { lateView } from '../openView';
import type { BaseRewardParser } from '../reward/BaseRewardParser';
import { RewardModel, type RewardRecords } from '../reward/RewardModel';
import { RewardListEnterAnim } from './RewardListEnterAnim';
import { RewardListSceneH } from './RewardListScene.h';
import { RewardShowModule } from './RewardShowModule';

declare module '#model/openView' {
  interface Views {
    RewardListScene: typeof RewardListScene;
  }
}

/** The window's two buttons. A button is shown if it has a function. */
export interface RewardListButtons {
  sureFun?: () => void;
  cancelFun?: () => void;
  sureTextFun?: () => string;
  cancelTextFun?: () => string;
  /** Called when the window has closed, or shows other rewards. */
  closeFun?: () => void;
}

export interface RewardListOptions {
  /** Called when the window has closed, or shows other rewards. */
  onClose?: () => void;
  buttons?: RewardListButtons;
  layer?: LayerTypeValue;
}

export type ShownRewards = BaseRewardParser | readonly BaseRewardParser[] | RewardRecords;

const CELLS_PER_ROW = 5;
/** Distance from one cell to the next. */
const CELL_STEP = 126;
const GAP = 16;
/** Space above and below the cells, so that their glow isn't cut off. */
const PAD = 12;
const MAX_HEIGHT = 450;
const PANEL_MARGIN = 66 - 2 * PAD;
/** Distance of the title from the panel's upper edge. `FOOT_BELOW` is that of buttons and hint from the lower edge. */
const TITLE_ABOVE = 48;
const TITLE_LIFT = 16;
const FOOT_BELOW = 64;
const SHAKE_MS = 1000;
/** A tap within this time was meant for what lies below, as the player can't have read the window yet. */
const READ_MS = 400;
const BUTTON_X = 130;

/** Shows what the player has just won. The cells come in one by one. A tap skips that, the next closes the window. */
@component('RewardListScene')
export class RewardListScene extends RewardListSceneH {
  override useSceneStack = false;
  _data: readonly BaseRewardParser[] = [];
  onRemove: (() => void) | null = null;
  _btnData: RewardListButtons | null = null;
  _isCanClose = false;
  /** Parsers that were made here and have to go back to the pool. */
  private _needRecoserData: readonly BaseRewardParser[] = [];
  private readonly cells: RewardCell[] = [];
  private enterAnim: RewardListEnterAnim | undefined;

  /**
   * Opens through the queue of pop-ups, or with `isForced` at once. A window that is open shows the new rewards, but not
   * before the player could read those before.
   */
  static openTips(
    rewards: ShownRewards | null | undefined,
    { onClose, isForced, buttons, layer = LayerType.UI_UP }: RewardListOptions & { isForced?: boolean } = {},
  ): void {
    if (!hasAny(rewards)) return;
    const isUnread = WindowMgr.getPopUp(RewardListScene)?.isUnread;
    if (isUnread && RewardShowModule.OpenNext(RewardListScene, layer, rewards, onClose, buttons)) return;
    if (RewardListScene.isShown(rewards, onClose, buttons)) return;
    RewardShowModule.Open(RewardListScene, isForced, null, layer, rewards, onClose, buttons);
  }

  /** Opens at once, without the queue. */
  static openTipsNow(
    rewards: ShownRewards | null | undefined,
    { onClose, buttons, layer = LayerType.UI_UP }: RewardListOptions = {},
  ): void {
    if (!hasAny(rewards) || RewardListScene.isShown(rewards, onClose, buttons)) return;
    RewardListScene.openOn(layer, rewards, onClose, buttons);
  }

  /** The player has had no time to read it, or a battle or the sleeping screen hides its layer. */
  private get isUnread(): boolean {
    return !this._isCanClose || !this.parent?.visible;
  }

  /** True when no window has to be opened, because the open one shows them now. */
  private static isShown(rewards: ShownRewards, onClose?: () => void, buttons?: RewardListButtons): boolean {
    const shown = WindowMgr.getPopUp(RewardListScene);
    shown?.updateView(rewards, onClose, buttons);
    return shown !== null;
  }

  override onInit(): void {
    darken(this.closeBox, MASK_STYLE.alpha);
  }

  /** Fills the window at once, and again for each new content, as `onShow` comes a frame later. */
  override onOpen(rewards: ShownRewards, onClose?: () => void, buttons?: RewardListButtons): void {
    this.updateView(rewards, onClose, buttons);
  }

  override onShow(): void {
    App.audio.playEffect('gongxihuode');
    quickWear()?.lock();
    this.titleSpine.playAni('animation');
    this.addClick(this.closeBox, this.onTapBeside);
    this.addClick(this.sureBtn, () => this.answer(this._btnData?.sureFun));
    this.addClick(this.cancelBtn, () => this.answer(this._btnData?.cancelFun));
  }

  override onHide(): void {
    quickWear()?.check();
    this.endContent();
  }

  updateView(rewards: ShownRewards, onClose?: () => void, buttons?: RewardListButtons): void {
    this._isCanClose = false;
    // The callback of the old content may open the next list, which then has to end, too, unless it waits in the queue.
    while (this.onRemove || this._btnData) this.endContent();
    this.recoverOwn();
    this.onRemove = onClose ?? null;
    this._btnData = buttons ?? null;
    this._data = this.parsersOf(rewards);
    this.showButtons();
    this.showCells();
    if (this._data.length > 0) this.enter();
    else this.timer.frameOnce(1, this, this.closeSelf);
  }

  private parsersOf(rewards: ShownRewards): readonly BaseRewardParser[] {
    const list = [rewards].flat() as readonly BaseRewardParser[];
    if (list[0] && Object.hasOwn(list[0], 'isServer')) return list;
    this._needRecoserData = RewardModel.ins.transformRewardsType(rewards as RewardRecords) ?? [];
    return this._needRecoserData;
  }

  private showCells(): void {
    const { panel, _data: parsers } = this;
    const content = panel.content as Node;
    // The rows are centred by hand, as the last one may be shorter.
    (content.getComponent(Layout) as Layout).type = 'none';
    UIUtil.simpleReuse(content, this.cells, prefabOf(RewardCell), parsers, RewardCell, (cell: RewardCell, index) => {
      const row = Math.floor(index / CELLS_PER_ROW);
      const inRow = Math.min(CELLS_PER_ROW, parsers.length - row * CELLS_PER_ROW);
      cell.pos(((index % CELLS_PER_ROW) - (inRow - 1) / 2) * CELL_STEP, -(row + 0.5) * CELL_STEP + GAP / 2 - PAD);
      cell.setData(cell.dataSource);
    });
    content.h = Math.ceil(parsers.length / CELLS_PER_ROW) * CELL_STEP - GAP + 2 * PAD;
    panel.h = Math.min(content.h, MAX_HEIGHT + 2 * PAD);
    panel.scrollToTop();
    this.bgImg.h = panel.h + PANEL_MARGIN;
    const edge = this.bgImg.h / 2;
    this.titleSpine.y = edge + TITLE_ABOVE;
    this.titleTF.y = this.titleSpine.y + TITLE_LIFT;
    this.sureBtn.y = this.cancelBtn.y = this.hintTF.y = -edge - FOOT_BELOW;
  }

  private enter(): void {
    if (!this.enterAnim) {
      this.enterAnim = this.panel.addComponent(RewardListEnterAnim);
      this.contentBox.addComponent(ShakeComp);
    }
    this.timer.clear(this, this.letClose);
    const readAt = App.timer.currTimer + READ_MS;
    this.enterAnim.forcePlayAni(this.highlightSpine, this.shakeWindow, SHAKE_MS, () => {
      const unreadMs = readAt - App.timer.currTimer;
      if (unreadMs > 0) this.timer.once(unreadMs, this, this.letClose);
      else this.letClose();
    });
  }

  private letClose(): void {
    this._isCanClose = true;
    this.showButtons();
  }

  private readonly shakeWindow = (): void => {
    const shake = this.contentBox.getComponent(ShakeComp);
    shake?.initBase();
    shake?.launch();
  };

  /** Shows the buttons when all cells are there. A single one stands in the middle. Without any, a hint is shown. */
  private showButtons(): void {
    const { sureBtn, cancelBtn, _btnData: buttons, _isCanClose: isReady } = this;
    cancelBtn.visible = isReady && !!buttons?.cancelFun;
    sureBtn.visible = isReady && !!buttons?.sureFun;
    cancelBtn.text = buttons?.cancelTextFun?.() || '取消';
    sureBtn.text = buttons?.sureTextFun?.() || '确定';
    const isPair = cancelBtn.visible && sureBtn.visible;
    cancelBtn.x = isPair ? -BUTTON_X : 0;
    sureBtn.x = isPair ? BUTTON_X : 0;
    this.hintTF.visible = isReady && !cancelBtn.visible && !sureBtn.visible;
  }

  private onTapBeside(): void {
    if (!this.panel.visible) return;
    if (this._isCanClose) this.closeSelf();
    else this.enterAnim?.forcePlayComAni(this._data);
  }

  private answer(run: (() => void) | undefined): void {
    this.closeSelf();
    run?.();
  }

  /** Ends the present content. It is cleared first, so that its callbacks run once and can set a new one. */
  private endContent(): void {
    const { onRemove, _btnData: buttons } = this;
    this.onRemove = this._btnData = null;
    // Only these: the window may not even have been shown yet, which waits for a timer, too.
    this.timer.clear(this, this.letClose);
    this.timer.clear(this, this.closeSelf);
    this.recoverOwn();
    onRemove?.();
    buttons?.closeFun?.();
  }

  private recoverOwn(): void {
    for (const parser of this._needRecoserData) App.pool.recover(parser);
    this._needRecoserData = [];
  }
}

function hasAny(rewards: ShownRewards | null | undefined): rewards is ShownRewards {
  return !!rewards && !(Array.isArray(rewards) && rewards.length === 0);
}

/** The button that offers to wear dropped gear. It is hidden while rewards are shown. */
function quickWear() {
  return lateView('EquipEnterBtn');
}
