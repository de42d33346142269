/** What `EvilValleyModule` tells its views. */
export enum EvilValleyMsg {
  /** A battle's result was taken in. */
  CHALLENGE_FINISH = 'CHALLENGE_FINISH',
  /** A chapter was completed, and the next one is open. */
  CHANGE_CHAPTER = 'CHANGE_CHAPTER',
  EVILVALLEY_SWEEP = 'EVILVALLEY_SWEEP',
  /** Achievements were drawn. */
  GET_ACHIEVE = 'GET_ACHIEVE',
  /** The player looks at another chapter. */
  SHOWN_CHAPTER = 'SHOWN_CHAPTER',
  /** A player of the server has more stars than anybody before. */
  MAX_STAR = 'MAX_STAR',
}
