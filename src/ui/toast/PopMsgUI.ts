import { component } from '#engine/scene/ClassRegistry';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { PopMsgUIH } from './PopMsgUI.h';

const MARGIN = { w: 50, h: 26 };
const IN_MS = 180;
const STAY_MS = 1300;
const OUT_MS = 300;

/** One short message. It comes up, stays a moment and fades. */
@component('PopMsgUI')
export class PopMsgUI extends PopMsgUIH {
  override onLoad(): void {
    this.popStr.node.on(NodeEvent.SIZE_CHANGED, this, this.fitPlate);
  }

  /** `onOver` is called when the time of the message is over, to remove it. */
  show(text: string | undefined, onOver: (toast: PopMsgUI) => void): void {
    this.stop();
    this.popStr.visible = true;
    this.popStr.fColor = '#ffffff';
    this.popStr.text = text ?? '';
    this.fitPlate();
    this.movingBox.pos(0, -24);
    this.movingBox.alpha = 0;
    App.Tween.to(this.movingBox, { y: 0, alpha: 1 }, IN_MS, 'circOut');
    App.Tween.to(this.movingBox, { y: 40, alpha: 0 }, OUT_MS, 'quadIn', () => onOver(this), IN_MS + STAY_MS);
  }

  /** Called when the loader has taken the node back. */
  override onRelease(): void {
    this.removeSelf();
    this.stop();
  }

  private fitPlate(): void {
    this.bgImg.size(this.popStr.w + MARGIN.w, this.popStr.h + MARGIN.h);
  }

  private stop(): void {
    App.Tween.clearAll(this.movingBox);
  }
}
