import { TouchInput } from '#engine/input/TouchInput';
import { RenderLayer } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { marksOf } from '#framework/loader/AssetMarks';
import type { ResPrefab } from '#framework/loader/ResPrefab';
import type { CBasePanel } from '../base/CBasePanel';
import type { CBaseScene } from '../base/CBaseScene';
import type { PanelClass } from '../UIHooks';
import { ModalLayer } from './ModalLayer';
import { UIOpenResult, type UIOpenResultValue } from './UIOpenResult';
import { UIRecord } from './UIRecord';
import type { ViewParams } from './ViewParams';
import { WindowMgr } from './WindowMgr';

const OVERTIME_MS = 2000;

/**
 * Keeps track of the views on the layers: which are visible, loading, opening or closing. It also has the stack of
 * scenes, of which only the top one is visible.
 */
export class LayerImlp {
  /** The open views by key, in the order of their opening. */
  readonly ui_nodes = new Map<string, UIRecord>();
  /** Every view that was ever opened. */
  readonly ui_cache = new Map<string, UIRecord>();
  readonly ui_loading = new Set<string>();
  /** Keys of views whose opening or closing animation is running. */
  readonly ui_animing = new Set<string>();
  /** Counts windows and full scenes that were opened or closed. Offers, rewards and news don't count. */
  moves = 0;
  /** The open scenes from the lowest to the present one. */
  private readonly _sceneRelation: UIRecord[] = [];

  add(config: ViewParams): void {
    const key = config.prefabPath;
    if (this.ui_animing.has(key) && !this.ui_nodes.get(key)?.cPanel?.refreshesOnEntry) {
      App.log.nx('Layer_FULL->正在打开打开/关闭动画中,不要频繁调用', key);
      return;
    }
    if (this.ui_loading.has(key)) {
      // The view is loading already, and will be shown with the latest parameters.
      const loading = this.ui_cache.get(key);
      if (loading) loading.valid = true;
      App.log.nx('Layer_FULL->正在加载中', key);
      return;
    }
    const record = this.ui_nodes.get(key) ?? this.recordOf(key, config);
    record.config = config;
    record.valid = true;
    if (record.isLeaving) return;
    if (this.ui_nodes.has(key) && record.node?.isValid) this.showUi(record, UIOpenResult.already);
    else this.load(record);
  }

  /** Closes an open view, or cancels one that is still loading. */
  remove(key: string): void {
    const record = this.ui_nodes.get(key);
    if (!record) {
      const loading = this.ui_cache.get(key);
      if (loading) loading.valid = false;
      return;
    }
    this.ui_nodes.delete(key);
    record.valid = false;
    const { cPanel: panel } = record;
    if (!record.node || !panel) {
      App.log.nx('Layer->ViewParams丢失node:', key);
      return;
    }
    panel.onClose?.();
    this.outStack(record);
    this.ui_animing.add(key);
    record.isShow = false;
    // A second tap must not be handled by the closing view, nor by what was below it.
    record.node.isTouchPaused = true;
    if (isLaidOver(panel)) TouchInput.ins.dropSecondTap();
    if (this.isPlace(record)) this.moves++;
    this.inTurn(
      record,
      (ended) => panel.closeStartAnima(ended),
      () => this.takeAway(record, panel),
    );
  }

  get(key: string): CBasePanel | null {
    return this.ui_nodes.get(key)?.cPanel ?? null;
  }

  has(key: string): boolean {
    return this.ui_nodes.has(key);
  }

  /** Closes all visible views, or those of one kind, except those with `ignoreClose`. */
  closeAllByType(flag?: string): void {
    for (const { cPanel: panel } of [...this.ui_nodes.values()]) {
      if (panel?.isValid && panel.visible && !panel.ignoreClose && (!flag || panel.NX_FLAG === flag)) panel.closeSelf();
    }
  }

  closeAll(): void {
    this.closeAllByType('CBaseScene');
    this.closeAllByType('CBaseWin');
  }

  get nowScene(): PanelClass | null {
    const scene = this._sceneRelation.at(-1);
    return scene?.cPanel && scene.node?.active ? (scene.cPanel.constructor as PanelClass) : null;
  }

  openGuiWait(): void {
    App.tips?.resOpen();
  }

  closeGuiWait(): void {
    App.tips?.resClose();
  }

  /** Forgets a view that isn't open, and gives its node back. */
  removeCache(key: string): void {
    if (this.ui_nodes.has(key)) {
      App.log.warn(`${key}->正在显示，无法删除缓存`);
      return;
    }
    const node = this.ui_cache.get(key)?.node;
    this.ui_cache.delete(key);
    if (!node) return;
    App.timer.clearAll(node);
    node.release();
  }

  clear(alsoCache = false): void {
    for (const key of [...this.ui_nodes.keys()]) this.remove(key);
    this.ui_nodes.clear();
    if (alsoCache) for (const key of [...this.ui_cache.keys()]) this.removeCache(key);
  }

  private recordOf(key: string, config: ViewParams): UIRecord {
    let record = this.ui_cache.get(key);
    if (!record) {
      record = new UIRecord(key, config);
      this.ui_cache.set(key, record);
    }
    return record;
  }

  private load(record: UIRecord): void {
    const { key } = record;
    const ready = App.loader.getResPrefab(key);
    if (ready) {
      this.create(record, ready, UIOpenResult.success);
      return;
    }
    const startedAt = hostSources.steady();
    this.ui_loading.add(key);
    let isWaitShown = false;
    // A timer of the host, as loading may stop the frames.
    const wait = record.config.showLoading
      ? setTimeout(() => {
          isWaitShown = true;
          this.openGuiWait();
        }, App.config.gameConfig?.loadingTimeout ?? 500)
      : undefined;
    App.loader.requestResPrefab(key, (prefab) => {
      clearTimeout(wait);
      if (isWaitShown) this.closeGuiWait();
      this.ui_loading.delete(key);
      if (!prefab) {
        App.log.error(`路径为【${key}】的预制加载失败`);
      } else if (!record.valid || !record.config.layer?.isValid) {
        // The view or the whole game was closed while it was loaded.
        App.log.log(`【界面】${key}没加载完就被关闭了`);
      } else {
        const isLate = hostSources.steady() - startedAt >= OVERTIME_MS;
        this.create(record, prefab, isLate ? UIOpenResult.overtime : UIOpenResult.success);
      }
    });
  }

  private create(record: UIRecord, prefab: ResPrefab, result: UIOpenResultValue): void {
    const node = prefab.imlp();
    record.node = node;
    record.cPanel = (marksOf(node).__$nx_CBase as CBasePanel | undefined) ?? null;
    record.isShow = false;
    if (record.cPanel) this.showUi(record, result);
    else {
      const cls = record.config.uicls?.name;
      App.log.error(`LayerImlp-->路径为【${record.key}】预制没有添加${prefab.name}组件,cls:${cls}`);
    }
  }

  private showUi(record: UIRecord, result: UIOpenResultValue): void {
    const { key, node, cPanel: panel, config } = record;
    if (!node || !panel || !config.layer) {
      App.log.nx('Layer->showUi-ViewParams丢失node:', key);
      return;
    }
    const params = config.params ?? [];
    const { callbacks } = config;
    this.ui_nodes.set(key, record);
    panel.setOpenParams(key, params);
    panel.onOpen?.(...params);
    // The view has closed itself in `onOpen`, as it has nothing to show.
    if (this.ui_nodes.get(key) !== record) return;
    if (node.layer !== RenderLayer.UI_2D) App.log.error(`【层级错误】必须在UI_2D层级中打开${key}`);
    const wasCovered = !node.visible;
    node.visible = true;
    config.layer.addChildLast(node);
    ModalLayer.ins.add(record);
    if (record.isShow) {
      // A view that is opened twice in one frame gets its first `onRefresh` a frame later anyway.
      if (panel.__nxIsInit) panel.onRefresh?.(...params);
      this.inStack(record);
      if (wasCovered) this.sendEvent(panel, true);
    } else this.letIn(record, panel);
    if (callbacks) App.timer.callLater(this, callbacks, [result]);
  }

  private letIn(record: UIRecord, panel: CBasePanel): void {
    record.isShow = true;
    this.ui_animing.add(record.key);
    if (this.isPlace(record)) this.moves++;
    // A second tap was meant for what the view now covers, so it must press nothing there, nor anything below.
    if (isLaidOver(panel) || this.stacks(record)) {
      TouchInput.ins.dropSecondTap();
      TouchInput.ins.cover();
    }
    panel.showPanel();
    this.inTurn(
      record,
      (ended) => panel.openStartAnima(ended),
      () => {
        this.inStack(record);
        this.sendEvent(panel, true);
      },
    );
  }

  /** Runs an animation. If the view was closed or opened again meanwhile, the end of the animation is ignored. */
  private inTurn(record: UIRecord, animate: (ended: () => void) => void, done: () => void): void {
    const turn = ++record.turn;
    animate(() => {
      if (record.turn !== turn) return;
      this.ui_animing.delete(record.key);
      done();
    });
  }

  private takeAway(record: UIRecord, panel: CBasePanel): void {
    const { node } = record;
    ModalLayer.ins.remove(record);
    // Cleared first, as a view may open itself again when it is hidden, for example with another question.
    record.clear();
    record.isLeaving = true;
    if (node) node.isTouchPaused = false;
    node?.removeSelf();
    panel.hidePanel();
    node?.release();
    record.isLeaving = false;
    this.sendEvent(panel, false);
    if (record.valid) this.add(record.config);
  }

  private sendEvent(panel: CBasePanel, isOpened: boolean): void {
    const windows = WindowMgr.ins;
    if (panel.NX_FLAG === 'CBaseScene') {
      if (isOpened) windows.eventOpenEndFull(panel);
      else windows.eventCloseEndFull(panel);
    } else if (isOpened) windows.eventOpenEndDialog(panel);
    else windows.eventCloseEndDialog(panel);
  }

  private inStack(record: UIRecord): void {
    const stack = this._sceneRelation;
    if (!record.node || record === stack.at(-1) || !this.stacks(record)) return;
    const before = stack.indexOf(record);
    if (before >= 0) stack.splice(before, 1);
    for (const covered of stack) if (covered.node) covered.node.visible = false;
    stack.push(record);
  }

  private outStack(record: UIRecord): void {
    if (!this.stacks(record)) return;
    const at = this._sceneRelation.indexOf(record);
    if (at >= 0) this._sceneRelation.splice(at, 1);
    const top = this._sceneRelation.at(-1);
    if (top?.node && top.cPanel) top.node.visible = true;
  }

  private isPlace(record: UIRecord): boolean {
    return record.cPanel?.NX_FLAG === 'CBaseWin' || this.stacks(record);
  }

  private stacks(record: UIRecord): boolean {
    return record.cPanel?.NX_FLAG === 'CBaseScene' && (record.cPanel as CBaseScene).useSceneStack;
  }
}

/** Whether the panel covers what the player has just tapped: a window, or a scene that takes all touches. */
function isLaidOver(panel: CBasePanel): boolean {
  const { useSceneStack, stopPropagation } = panel as CBaseScene;
  return panel.NX_FLAG === 'CBaseWin' || (!useSceneStack && stopPropagation);
}
