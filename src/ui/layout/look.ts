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

/** What lies under a window: so dark that buttons and texts of the scene below don't compete with it. */
export const MASK_STYLE = { color: '#14110f', alpha: 0.88 } as const;

/** A picture behind a scene. It covers a screen of 20:9, whose safe areas push the scene a little off its middle. */
export const BACKDROP = { w: 720, h: 1640 } as const;

/** Text that stands on a picture. */
export const ON_PICTURE = { color: Look.paper, stroke: Look.ink } as const;

export const TypeSize = { small: 22, normal: 24, large: 28, title: 36 } as const;

/** Pictures of the parts that windows are made of; all of them stretch. */
export const LookPicture = {
  window: 'ui_window',
  ribbon: 'ui_ribbon',
  card: 'ui_card',
  tips: 'ui_tips',
  mainButton: 'ui_button_main',
  button: 'ui_button',
  closeButton: 'ui_button_close',
  field: 'ui_field',
  bar: 'ui_bar',
  barFill: 'ui_bar_fill',
  /** Of an enemy's life. */
  foeBarFill: 'ui_bar_foe',
  handle: 'ui_handle',
  /** Around the one of several that is chosen. */
  selected: 'ui_selected',
  /** Dark, under numbers that stand on pictures. */
  plate: 'ui_plate',
  /** Under a toast, which may have to say that the line is gone. */
  toast: 'ui_toast',
  /** Light, under a price that stands on a button or a picture. */
  price: 'ui_price',
  /** What a list ends in where it is cut, by what it lies on. */
  fadeToWindow: 'ui_fade_window',
  fadeToCard: 'ui_fade_card',
  fadeToTips: 'ui_fade_tips',
  /** A wash of colour under a row of numbers on paper. */
  band: 'art_band',
} as const;
