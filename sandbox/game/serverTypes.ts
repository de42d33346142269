import { EnumDef, TypeDef } from '#net/codec/definitions';
import { ProtocolDescription } from '#net/codec/ProtocolDescription';
import { CURRENCIES } from './Wallet';

/** Record types that travel by position; all others go as maps that name their class. */
const FIELDS: Record<string, readonly string[]> = {
  'model.Result': ['code', 'content'],
  'reward.model.RewardResult': ['type', 'code', 'amount', 'mail', 'contents', 'source'],
  'cost.model.CostItemResult': ['type', 'code', 'amount', 'contents'],
  'cost.model.CostAndReward': ['costs', 'rewards'],
  'cost.model.CostAndRewardVo': ['costs', 'rewards'],
};

const FIRST_CODE = 100;

/** The protocol description that the client asks for before it logs in. */
export function protocolDescription(): ProtocolDescription {
  const description = new ProtocolDescription();
  for (const [index, [name, fields]] of Object.entries(FIELDS).entries()) {
    description.add(new TypeDef(FIRST_CODE + index, name, fields));
  }
  description.add(new EnumDef(FIRST_CODE - 1, 'currency.model.CurrencyType', CURRENCIES));
  return description;
}
