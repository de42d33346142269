/** Server classes that the client distinguishes, as its records name them in `_cls_`. */
export const ServerClass = {
  COST_ITEM: 'cost.model.CostItemResult',
  REWARD: 'reward.model.RewardResult',
  COST_AND_REWARD_VO: 'cost.model.CostAndRewardVo',
  COST_AND_REWARD: 'cost.model.CostAndReward',
  BATTLE_END: 'battle.model.BattleEndVo',
  RESULT: 'model.Result',
} as const;
