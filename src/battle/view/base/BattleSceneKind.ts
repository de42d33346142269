/** The kinds of rooms. Several battle types share one; actors and effects behave by it. */
export enum BattleSceneKind {
  ROUND,
  /** The idle battle behind the main scene. */
  HANG,
  FAMOUS_BOSS,
  DARK_SINGLE,
  /** Waves first, then a duel. */
  _1vN_1v1,
}
