/** The kinds of teams, by the names that travel. A player can be in one team of each. */
export enum TeamType {
  /** The teams of the bounties. */
  TEAM_DUNGEON = 'TEAM_DUNGEON',
  TEAM_TOWER = 'TEAM_TOWER',
}
