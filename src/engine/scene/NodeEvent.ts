/** The events that nodes raise themselves. Views can listen only to these. */
export const NodeEvent = {
  TOUCH_START: 'touch-start',
  TOUCH_MOVE: 'touch-move',
  TOUCH_END: 'touch-end',
  TOUCH_CANCEL: 'touch-cancel',
  /** The same four events on their way down: a parent gets them before the node that was hit, and can stop them. */
  TOUCH_START_CAPTURE: 'touch-start-capture',
  TOUCH_MOVE_CAPTURE: 'touch-move-capture',
  TOUCH_END_CAPTURE: 'touch-end-capture',
  TOUCH_CANCEL_CAPTURE: 'touch-cancel-capture',
  /** One argument: the bits of `TransformBit` that changed. */
  TRANSFORM_CHANGED: 'transform-changed',
  SIZE_CHANGED: 'size-changed',
  ANCHOR_CHANGED: 'anchor-changed',
  PARENT_CHANGED: 'parent-changed',
  /** One argument: the child. */
  CHILD_ADDED: 'child-added',
  CHILD_REMOVED: 'child-removed',
  /** A child has another place among its siblings. */
  CHILD_ORDER_CHANGED: 'child-order-changed',
  ACTIVE_IN_HIERARCHY_CHANGED: 'active-in-hierarchy-changed',
  NODE_DESTROYED: 'node-destroyed',
} as const;

export type NodeEventType = (typeof NodeEvent)[keyof typeof NodeEvent];

export const TransformBit = { POSITION: 1, ROTATION: 2, SCALE: 4 } as const;

/** The layers that cameras draw. Each room of battles gets `BATTLE` or a higher bit. */
export const RenderLayer = { DEFAULT: 1, UI_2D: 2, HOMESTEAD: 4, COMPANIONS: 8, BATTLE: 16 } as const;
