declare module '#framework/core/Listener' {
  interface EventData {
    CHONG_ACUPONIT: boolean;
    TEMPER_VEIN_INFO: boolean;
  }
}

/** What the meridians' model announces. */
export enum VeinMsg {
  /** The server has told all anew. */
  VEIN_LOADED = 'VEIN_LOADED',
  /** Data: whether the strike succeeded. */
  CHONG_ACUPONIT = 'CHONG_ACUPONIT',
  /** Data: whether the warm level rose. */
  TEMPER_VEIN_INFO = 'TEMPER_VEIN_INFO',
  ACTIVE_VEIN_INFO = 'ACTIVE_VEIN_INFO',
  COMPOSE_VEIN = 'COMPOSE_VEIN',
}
