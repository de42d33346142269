/** What the controls raise on their node. The only argument is the control. */
export const ControlEvent = {
  /** Button. */
  CLICK: 'click',
  /** Scroll view: the content moved. */
  SCROLLING: 'scrolling',
  /** Scroll view: finger, inertia and bounce have come to rest. */
  SCROLL_ENDED: 'scroll-ended',
  /** Slider: the player moved the handle. */
  SLIDE: 'slide',
  /** Edit box: at every change, by key or by code. */
  TEXT_CHANGED: 'text-changed',
  EDITING_DID_BEGAN: 'editing-did-began',
  EDITING_DID_ENDED: 'editing-did-ended',
  /** Edit box: the return key of a single line. */
  EDITING_RETURN: 'editing-return',
} as const;
