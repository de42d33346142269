import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { Node } from '#engine/scene/Node';
import { RenderLayer } from '#engine/scene/NodeEvent';
import { Label } from '#engine/text/Label';
import { App } from '#framework/App';

/** Shows a very long text, with one label per line. One line is added per frame, and the node's layout places them. */
@component('ExtraLongText')
export class ExtraLongText extends Component {
  fontSize = 24;
  color = '#fff';
  strokeColor = '';
  /** Width of the outline. */
  stroke = 0;
  private readonly _list: Label[] = [];
  private _count = 0;

  loadText(text: string): void {
    const lines = text.split('\n').filter((line) => line.trim());
    this._count = 0;
    this.clear();
    this.showNext(lines);
  }

  override onDisable(): void {
    this.clear();
  }

  private clear(): void {
    App.timer.clearAll(this);
    for (const label of this._list) label.visible = false;
  }

  private showNext(lines: string[]): void {
    const line = lines.shift();
    if (line === undefined) return;
    const label = this._list[this._count] ?? this.addLabel();
    label.visible = true;
    this._count++;
    label.text = line;
    App.timer.frameOnce(1, this, this.showNext, [lines]);
  }

  private addLabel(): Label {
    const node = new Node('Label');
    node.layer = RenderLayer.UI_2D;
    const label = node.addComponent(Label);
    label.overflow = 'resize-height';
    node.w = this.w;
    label.stroke = this.stroke;
    label.fontColor = this.color;
    if (this.strokeColor) label.strokeColor = this.strokeColor;
    label.fontSize = this.fontSize;
    this.node.addChildLast(node);
    this._list.push(label);
    return label;
  }
}
