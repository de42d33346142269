/** The colours, type sizes and pictures that every screen shares. */
export const Look = {
  paper: '#f3ead8',
  deepPaper: '#e2d2b4',
  ink: '#2b2622',
  fadedInk: '#5f554b',
  cinnabar: '#b23a2e',
  jade: '#2f6b57',
  gold: '#c9a24b',
  night: '#1d2433',
} as const;

/** The mask under windows. It is dark, so that buttons and texts of the scene below don't distract. */
export const MASK_STYLE = { color: '#14110f', alpha: 0.88 } as const;

/** A picture behind a scene. It covers a 20:9 screen, even if the safe areas move the scene a little. */
export const BACKDROP = { w: 720, h: 1640 } as const;

export const ON_PICTURE = { color: Look.paper, stroke: Look.ink } as const;

export const TypeSize = { small: 22, normal: 24, large: 28, title: 36 } as const;

/** Pictures of the parts of windows. All but the tick can be stretched. */
export const LookPicture = {
  window: 'ui_window',
  ribbon: 'ui_ribbon',
  card: 'ui_card',
  tips: 'ui_tips',
  mainButton: 'ui_button_main',
  button: 'ui_button',
  closeButton: 'ui_button_close',
  field: 'ui_field',
  tick: 'ui_tick',
  bar: 'ui_bar',
  barFill: 'ui_bar_fill',
  /** For an enemy's life. */
  foeBarFill: 'ui_bar_foe',
  handle: 'ui_handle',
  /** Around the selected one of several things. */
  selected: 'ui_selected',
  /** Dark, for numbers on pictures. */
  plate: 'ui_plate',
  /** Behind a toast. Kept in memory, as a toast may have to tell that the line is lost. */
  toast: 'ui_toast',
  /** Light, for a price on a button or a picture. */
  price: 'ui_price',
  /** Where a list is cut off, it fades into one of these, by what it lies on. */
  fadeToWindow: 'ui_fade_window',
  fadeToCard: 'ui_fade_card',
  fadeToTips: 'ui_fade_tips',
  /** A band of colour behind a row of numbers on paper. */
  band: 'art_band',
} as const;
