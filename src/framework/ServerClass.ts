/** Server classes that the client tells apart, as they stand in the `_cls_` of its records. */
export const ServerClass = {
  COST_ITEM: 'cost.model.CostItemResult',
  REWARD: 'reward.model.RewardResult',
  COST_AND_REWARD_VO: 'cost.model.CostAndRewardVo',
  COST_AND_REWARD: 'cost.model.CostAndReward',
  BATTLE_END: 'battle.model.BattleEndVo',
  RESULT: 'model.Result',
} as const;
