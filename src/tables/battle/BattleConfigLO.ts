import { Bool, Float, Int, list, Text, table } from '../core/table';

/** The battle kinds; the id is the kind's name. */
export const BattleConfigLO = table('BattleConfigLO', {
  id: Text,
  /** Seconds; 0: no limit. */
  maxTime: Float,
  closePowerSuppression: Bool,
  isPvp: Bool,
  music: Text,
  /** Seconds before the battle may be skipped. */
  jump: Float,
  jumpConditionId: Text,
  jumpIds: list(Text),
  jumpNum: Int,
  backendIdRich: Text,
  backendIdPoor: Text,
  bgImg: Text,
  effectURL: Text,
  autoAttackId: Text,
  harmBtnId: Text,
  /** By how many percent a player has to be stronger to pass without a battle. */
  overwhelmingly: Float,
});
