import type { Node } from '#engine/scene/Node';
import type { CBaseView } from '#ui/base/CBaseView';
import { createView } from '#ui/layout/bind';
import { applyPlace, type Place } from '#ui/layout/Piece';

/** A feature's view on the main scene. */
export interface MainWidget extends CBaseView {
  /** Called when another scene has covered the main scene, and when that is visible again. */
  onSceneVisible?(isVisible: boolean): void;
}

/** Holds the views of features on the main scene, which can't import features. */
export class MainWidgets {
  private readonly views: MainWidget[] = [];

  constructor(private readonly parent: Node) {}

  /** `place` is one of `MainPlace`. */
  add(viewCls: new () => MainWidget, place: Place): void {
    const widget = createView(viewCls);
    applyPlace(widget.node, place);
    this.parent.addChildLast(widget);
    this.views.push(widget);
  }

  get<Widget extends MainWidget>(viewCls: new () => Widget): Widget | undefined {
    return this.views.find((widget): widget is Widget => widget instanceof viewCls);
  }

  onSceneVisible(isVisible: boolean): void {
    for (const widget of this.views) widget.onSceneVisible?.(isVisible);
  }
}
