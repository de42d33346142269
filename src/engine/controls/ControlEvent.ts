/** Events of controls on their node. The only argument is the control. */
export const ControlEvent = {
  /** Of a button: it was tapped. */
  CLICK: 'click',
  /** Of a scroll view: the content has moved. */
  SCROLLING: 'scrolling',
  /** Of a scroll view: all movement has ended. */
  SCROLL_ENDED: 'scroll-ended',
  /** Of a slider: the player has moved the handle. */
  SLIDE: 'slide',
  /** Of an edit box: its text has changed, by the player or by code. */
  TEXT_CHANGED: 'text-changed',
  EDITING_DID_BEGAN: 'editing-did-began',
  EDITING_DID_ENDED: 'editing-did-ended',
  /** Of an edit box with a single line: the return key was pressed. */
  EDITING_RETURN: 'editing-return',
} as const;
