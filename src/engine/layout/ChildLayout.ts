import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { NodeEvent } from '../scene/NodeEvent';

const OWN_EVENTS = [NodeEvent.ANCHOR_CHANGED, NodeEvent.CHILD_ORDER_CHANGED];
const CHILD_EVENTS = [NodeEvent.SIZE_CHANGED, NodeEvent.ANCHOR_CHANGED, NodeEvent.ACTIVE_IN_HIERARCHY_CHANGED];

/** Base of components that place the children of their node, or fit the node to them. */
export abstract class ChildLayout extends Component {
  override onEnable(): void {
    this.node.on(NodeEvent.SIZE_CHANGED, this, this.sizeChanged);
    for (const type of OWN_EVENTS) this.node.on(type, this, this.setDirty);
    this.node.on(NodeEvent.CHILD_ADDED, this, this.childAdded);
    this.node.on(NodeEvent.CHILD_REMOVED, this, this.childRemoved);
    for (const child of this.node.children) this.listenTo(child);
    this.setDirty();
  }

  override onDisable(): void {
    this.node.offAllCaller(this);
    for (const child of this.node.children) child.offAllCaller(this);
  }

  /** Called when anything has changed on which the layout depends. */
  abstract setDirty(): void;

  /** Whether the layout depends on this change of a child. The bits are those of `TransformBit`. */
  protected abstract followsMove(bits: number): boolean;

  protected sizeChanged(): void {
    this.setDirty();
  }

  private childAdded(child: Node): void {
    this.listenTo(child);
    this.setDirty();
  }

  private childRemoved(child: Node): void {
    child.offAllCaller(this);
    this.setDirty();
  }

  private listenTo(child: Node): void {
    for (const type of CHILD_EVENTS) child.on(type, this, this.setDirty);
    child.on(NodeEvent.TRANSFORM_CHANGED, this, this.childMoved);
  }

  private childMoved(bits: number): void {
    if (this.followsMove(bits)) this.setDirty();
  }
}
