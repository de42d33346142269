/** How the event stands. */
export enum FamousBossState {
  /** The server has named no dates. */
  None = 'None',
  Wait = 'Wait',
  /** It begins soon, and players gather. */
  Prepare = 'Prepare',
  Start = 'Start',
  /** It goes on, and players may rob each other of their score. */
  Robber = 'Robber',
  /** It is over, and the dates of the next are not known. */
  End = 'End',
}
