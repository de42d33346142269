/** The kinds of fighters in a lineup, in the order of the editor's tabs. */
export enum LineupTabType {
  MAIN_MA = 'MAIN_MA',
  AUX_MA = 'AUX_MA',
  PET = 'PET',
  IMMORTAL = 'IMMORTAL',
  WEAPON = 'WEAPON',
}
