/** What the model of a mode tells of its team. */
export enum TeamMsg {
  /** Anything about the team, its members, applicants and invitations, or about the player's own applications. */
  UPDATE_TEAM = 'UPDATE_TEAM',
}
