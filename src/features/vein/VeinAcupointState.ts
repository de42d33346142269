/** What can be done with an acupoint: "chong" is a strike, "wenyang" warming. */
export enum VeinAcupointState {
  /** The one before it has not been opened. */
  NOTACTIVE,
  CANCHONG,
  CANWENYANG,
  /** Warm, but the next strike waits for others to catch up. */
  WENYANGMAXBUTNOTCHONG,
  /** There is no further warm level. */
  WENYANGLEVELMAX,
  /** There is no further level, either. */
  LEVELMAX,
}
