/** What a kind of room does unlike a plain one. Units, actions and effects ask it of their room's `type`. */
export interface BattleSceneKind {
  /** The units of this side have no head bars. */
  readonly withoutBars?: 'attackers' | 'defenders';
  /** How much larger than others a boss of the enemy stands. */
  readonly bossScale?: number;
  /** The enemy is a giant: his wounds are told higher up and further apart, and of the crowd's only the player's own. */
  readonly hasGiantBoss?: boolean;
  /** Blows of the enemy make nobody flinch: the hero would do nothing else. */
  readonly hasSteadyHero?: boolean;
  /** Some blows throw their targets into the air. */
  readonly hasThrows?: boolean;
  /** A skill that darkens the scene hides and halts nobody, as the fight waits for no one. */
  readonly darkensMapOnly?: boolean;
  /** Companions walk along and strike from where they are while there is no enemy player. Elsewhere they appear to strike. */
  readonly companionsWalkAlong?: boolean;
  /** When a player falls in a duel, time nearly stops and the camera closes in. */
  readonly hasSlowDeaths?: boolean;
  /** After that the camera stays where it is until the room leads it on. */
  readonly leadsCamera?: boolean;
  /** A fighter who falls in a duel leaves the battle, as everybody does who falls among many. */
  readonly fallenLeave?: boolean;
  /** Only the arts of the attacker whom the HUD shows shake or hold the scene, and none darkens it. */
  readonly heroSetsScene?: boolean;
  /** The wounds of a unit are told in one number that grows. */
  readonly addsUpNumbers?: boolean;
  /** How much of the stage's width is covered with buttons on either side. Numbers keep clear of it. */
  readonly sideButtons?: number;
  /** Effects are drawn smaller and paler the more fighters there are, those of the player's own least. */
  readonly isCrowded?: boolean;
  /** The ground under a fighter tells his side. */
  readonly marksSides?: boolean;
  /** `BattleRoomMgr` tells of each death (`BattleMsg.DEATH`). */
  readonly tellsDeaths?: boolean;
  /** Its own flow ends the battle, not the last record. */
  readonly endsItself?: boolean;
}

/** The kinds of rooms. Several battle types share one. */
export const BattleSceneKind = {
  /** Duels, and whatever has no kind of its own. */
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
  /** Waves first, then a duel. */
  _1vN_1v1: { companionsWalkAlong: true, hasSlowDeaths: true, leadsCamera: true, fallenLeave: true },
} satisfies Record<string, BattleSceneKind>;
