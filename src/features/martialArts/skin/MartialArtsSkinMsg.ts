/** What `MartialArtsSkinMgr` tells its views; the spellings are old. */
export enum MartialArtsSkinMsg {
  MARTIAL_ARTS_ACTIVE_SKIN = 'MARTIAL_ARTS_ACTIVE_SKIN',
  MARTIAL_ARTS_WEAR_SKIN = 'MARTIAL_ARTS_WEAR_SKIN',
  MARTIAL_ARTS_SKIN_UPDARE_RED = 'MARTIAL_ARTS_SKIN_UPDARE_RED',
}
