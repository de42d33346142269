import { type ConditionParsers, conditionParser, numberOf } from '#model/condition/ConditionParser';
import { LoginModel } from './LoginModel';

const NOT_HERE = '不在指定服务器中';

/** Parsed lists of ids, kept because the same few texts are tested again and again. */
const serverIds = new Map<string, readonly number[]>();

function idsOf(content: string): readonly number[] {
  let ids = serverIds.get(content);
  if (!ids) {
    ids = content.split(',').map(numberOf);
    serverIds.set(content, ids);
  }
  return ids;
}

const chosen = () => LoginModel.ins.selectServer;

export const serverConditions: ConditionParsers = {
  OPEN_SERVERS: conditionParser({
    passes: (content) => idsOf(content).includes(chosen()?.id ?? Number.NaN),
    tip: () => (chosen() ? NOT_HERE : undefined),
    desc: () => NOT_HERE,
  }),
};
