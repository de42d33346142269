import { RewardTypeCode } from '#tables/core/RewardTypeCode';

/** One thing given, as the client writes it into the model that keeps it. */
export interface RewardResult {
  _cls_: 'reward.model.RewardResult';
  type: string;
  code: number;
  amount: number;
  mail: boolean;
  contents: unknown;
  source: string;
}

export interface CostItemResult {
  _cls_: 'cost.model.CostItemResult';
  type: string;
  code: number;
  amount: number;
  contents: unknown;
}

export interface CostAndReward {
  _cls_: 'cost.model.CostAndReward';
  costs: CostItemResult[];
  rewards: RewardResult[];
}

export interface Amount {
  type: string;
  code: number;
  amount: number;
}

/** Reads costs and rewards as the tables write them: "0_1_100,2_1001_3". */
export function amountsOf(text: string): Amount[] {
  if (!text) return [];
  return text.split(',').map((entry) => {
    const [type = 0, code = 0, amount = 0] = entry.split('_').map(Number);
    const name = RewardTypeCode[type];
    if (!name) throw new Error(`Sandbox: "${entry}" names the reward type ${type}, which does not exist`);
    return { type: name, code, amount };
  });
}

const RECORDS = /^(reward\.model\.RewardResult|cost\.model\.(CostItemResult|CostAndReward(Vo)?))$/;

/** The client looks for records only in contents that name a class: gives one to a plain record that holds some. */
export function creditable(content: unknown): unknown {
  if (typeof content !== 'object' || content === null || Array.isArray(content) || '_cls_' in content) return content;
  const holdsRecords = Object.values(content).some((value) =>
    RECORDS.test((Array.isArray(value) ? value[0] : value)?._cls_),
  );
  return holdsRecords ? { _cls_: 'model.Content', ...content } : content;
}

/** The envelope of every reply. */
export function result(code: number, content: unknown = null): object {
  return { _cls_: 'model.Result', code, content };
}
