/** The cards' ids, which are also their UI ids. "ADVERTISMENT" is the server's spelling. */
export enum ChargeCardType {
  NORMAL_CARD = 'NORMAL_CARD',
  SUPER_CARD = 'SUPER_CARD',
  ADVERTISMENT_CARD = 'ADVERTISMENT_CARD',
  ARENA_CARD = 'ARENA_CARD',
  ASSIGN_CARD = 'ASSIGN_CARD',
  HATCH_CARD = 'HATCH_CARD',
}
