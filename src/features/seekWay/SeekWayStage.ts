/** The parts of a season. The first spelling is given. */
export enum SeekWayStage {
  PERVIEW_STAGE = 'PERVIEW_STAGE',
  ATTACK_STAGE = 'ATTACK_STAGE',
  RANK_STAGE = 'RANK_STAGE',
  KING_BATTLE_SEMI = 'KING_BATTLE_SEMI',
  KING_BATTLE_WORSHIP = 'KING_BATTLE_WORSHIP',
}

/** The stages in their order, with what players call them. */
export const STAGE_NAMES: Readonly<Record<SeekWayStage, string>> = {
  [SeekWayStage.PERVIEW_STAGE]: '预告',
  [SeekWayStage.ATTACK_STAGE]: '积分',
  [SeekWayStage.RANK_STAGE]: '战榜',
  [SeekWayStage.KING_BATTLE_SEMI]: '巅峰',
  [SeekWayStage.KING_BATTLE_WORSHIP]: '庆典',
};
