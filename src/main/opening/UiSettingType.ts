/** Where the main screen shows a function. This is the first part of its setting's `type`. */
export enum UiSettingType {
  /** OUT is always visible, IN only while the side menu is unfolded. */
  LEFT_OUT = 'LEFT_OUT',
  LEFT_IN = 'LEFT_IN',
  RIGHT_OUT = 'RIGHT_OUT',
  RIGHT_IN = 'RIGHT_IN',
  SWIPER_LEFT = 'SWIPER_LEFT',
  SWIPER_RIGHT = 'SWIPER_RIGHT',
}

/** The whole `type` of functions in the more menu, which have no modifiers. */
export const MORE_TYPE = 'More';
