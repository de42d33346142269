/** The game's sounds by the names that code and tables use. The values are their assets. */
export const Sounds = {
  /** For a tap on anything. */
  dianji: 'dianji',
  /** For gold that arrives in the purse. */
  waller_get: 'waller_get',
  gongxihuode: 'gongxihuode',
  jingjie_up: 'jingjie_up',
  ui_zjsj: 'ui_zjsj',
  dead: 'dead',
  battle_win: 'battle_win',
  battle_fail: 'battle_fail',
  battle_break: 'battle_break',
  battle_break_ower: 'battle_break_ower',
  battle_gs: 'battle_gs',
  /** Music. */
  battle: 'battle',
  zhucheng: 'zhucheng',
} as const;

export type SoundName = keyof typeof Sounds;

/** Sounds that are played so often that they stay in memory. */
export const COMMON_SOUNDS: ReadonlySet<string> = new Set([Sounds.dianji, Sounds.waller_get, Sounds.gongxihuode]);

/** The asset of a sound that has a name here. Any other text is an asset already. */
export function soundPath(nameOrPath: string): string {
  return Object.hasOwn(Sounds, nameOrPath) ? Sounds[nameOrPath as SoundName] : nameOrPath;
}
