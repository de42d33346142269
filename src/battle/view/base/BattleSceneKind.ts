/** The differences between a kind of room and a plain one. Units, actions and effects read them from the room. */
export interface BattleSceneKind {
  /** The side whose units have no head bars. */
  readonly withoutBars?: 'attackers' | 'defenders';
  /** The scale of enemy bosses compared with other units. */
  readonly bossScale?: number;
  /** The enemy is a giant. His damage numbers are higher and further apart, and only the player's own are prominent. */
  readonly hasGiantBoss?: boolean;
  /** Units don't react to hits by the enemy, as the hero would do nothing else. */
  readonly hasSteadyHero?: boolean;
  /** Some hits throw their targets into the air. */
  readonly hasThrows?: boolean;
  /** A skill that darkens the scene hides and stops no units, as the battle doesn't wait. */
  readonly darkensMapOnly?: boolean;
  /** Companions walk along and attack from there while there is no enemy player. Otherwise they only come to attack. */
  readonly companionsWalkAlong?: boolean;
  /** The death of a player in a duel slows the time, and the camera zooms in. */
  readonly hasSlowDeaths?: boolean;
  /** After such a death, the camera stays there until the room moves it. */
  readonly leadsCamera?: boolean;
  /** A fighter who dies in a duel leaves the battle, as is always the case in group battles. */
  readonly fallenLeave?: boolean;
  /** Only the martial arts of the attacker shown in the HUD shake or stop the scene, and none darkens it. */
  readonly heroSetsScene?: boolean;
  /** The damage of a unit is shown as one sum that grows. */
  readonly addsUpNumbers?: boolean;
  /** The width on either side that is covered by buttons. Numbers are moved clear of it. */
  readonly sideButtons?: number;
  /** Effects are smaller and paler with more fighters, but less so for the player's own fighter. */
  readonly isCrowded?: boolean;
  /** The ground under a fighter shows his side by its colour. */
  readonly marksSides?: boolean;
  /** `BattleRoomMgr` sends an event for each death (`BattleMsg.DEATH`). */
  readonly tellsDeaths?: boolean;
  /** The battle is ended by its own feature, not by the last record. */
  readonly endsItself?: boolean;
}

/** The kinds of rooms. Several battle types share one. */
export const BattleSceneKind = {
  /** Duels, and all battles without a kind of their own. */
  ROUND: { hasThrows: true, hasSlowDeaths: true },
  /** The idle battle behind the main scene. */
  HANG: { withoutBars: 'attackers', bossScale: 1.13, hasSteadyHero: true, sideButtons: 88 },
  /** Several players a side. */
  GROUPS: { heroSetsScene: true, addsUpNumbers: true, isCrowded: true, marksSides: true },
  /** Many players against one boss. */
  FAMOUS_BOSS: {
    withoutBars: 'defenders',
    hasGiantBoss: true,
    bossScale: 3,
    heroSetsScene: true,
    isCrowded: true,
    fallenLeave: true,
    tellsDeaths: true,
    endsItself: true,
  },
  /** The dark dungeon. */
  DARK_SINGLE: { withoutBars: 'attackers', darkensMapOnly: true },
  /** Waves of monsters, then a duel. */
  _1vN_1v1: { companionsWalkAlong: true, hasSlowDeaths: true, leadsCamera: true, fallenLeave: true },
} satisfies Record<string, BattleSceneKind>;
