/** What `MartialArtsSkinMgr` tells its views; odd spellings are given. */
export enum MartialArtsSkinMsg {
  MARTIAL_ARTS_ACTIVE_SKIN = 'MARTIAL_ARTS_ACTIVE_SKIN',
  MARTIAL_ARTS_WEAR_SKIN = 'MARTIAL_ARTS_WEAR_SKIN',
  MARTIAL_ARTS_SKIN_UPDARE_RED = 'MARTIAL_ARTS_SKIN_UPDARE_RED',
}
