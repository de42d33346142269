import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { RegGlobalM } from '#framework/decorators';
import type { ResPrefab } from '#framework/loader/ResPrefab';
import { LayerType } from '../layers/LayerType';
import { PopMsgUI } from './PopMsgUI';

/** Distance between two visible messages. */
const GAP = 4;
/** Distance below the newest message. */
const FOOT = 32;

/** Short messages above everything else. The newest is the lowest. */
@RegGlobalM('PopMsg')
export class PopMsg {
  static _resAsset: ResPrefab | null = null;
  /** The visible messages, the oldest first. */
  static readonly _showList: Node[] = [];
  static nowPopNum = 0;
  /** Messages that wait for their time, by text. */
  static readonly delayMap = new Map<string, () => void>();

  static async init(): Promise<void> {
    PopMsg._resAsset = await App.loader.loadResPrefab(PopMsgUI);
    // Locked, as a message may come after a long time without one.
    PopMsg._resAsset?.setLock();
  }

  static show(text: string): void {
    if (!PopMsg._resAsset) {
      App.log.nx('PopMsg未初始化');
      return;
    }
    const node = PopMsg._resAsset.imlp();
    App.gui.getLayerByName(LayerType.MSG)?.addChildLast(node);
    node.getComponent(PopMsgUI)?.show(text, PopMsg.recover);
    PopMsg._showList.push(node);
    PopMsg.upPosition();
    PopMsg.nowPopNum++;
  }

  static showByArray(texts: readonly string[]): void {
    for (const text of texts) PopMsg.show(text);
  }

  /** Shows the text after `delay` milliseconds, unless it is waiting already. */
  static delayMsg(text: string, delay = 0): void {
    if (PopMsg.delayMap.has(text)) return;
    const show = () => {
      PopMsg.delayMap.delete(text);
      PopMsg.show(text);
    };
    PopMsg.delayMap.set(text, show);
    App.timer.once(delay, PopMsg, show);
  }

  static stopDelayMsg(text: string): void {
    const show = PopMsg.delayMap.get(text);
    if (!show) return;
    App.timer.clear(PopMsg, show);
    PopMsg.delayMap.delete(text);
  }

  /** Places each message above the next newer one. */
  static upPosition(): void {
    const list = PopMsg._showList;
    let foot = FOOT;
    for (let i = list.length - 1; i >= 0; i--) {
      const node = list[i];
      if (!node.isValid) {
        list.splice(i, 1);
        continue;
      }
      const height = node.getComponent(PopMsgUI)?.bgImg.h ?? 0;
      node.pos(0, foot + height / 2);
      foot += height + GAP;
    }
  }

  static recover(toast: PopMsgUI): void {
    const at = PopMsg._showList.indexOf(toast.node);
    if (at >= 0) PopMsg._showList.splice(at, 1);
    PopMsg._resAsset?.release(toast.node);
    PopMsg.nowPopNum--;
  }

  static reset(): void {
    PopMsg._resAsset = null;
    PopMsg._showList.length = PopMsg.nowPopNum = 0;
    PopMsg.delayMap.clear();
  }
}
