import { type ConditionParsers, conditionParser, numberOf, told } from '#model/condition/ConditionParser';
import { BoundaryConfigLO } from '#tables/tasks/BoundaryConfigLO';
import { BoundaryModule } from './BoundaryModule';
import { BoundaryMsg } from './BoundaryMsg';

const realm = () => BoundaryModule.ins.current;

export const realmConditions: ConditionParsers = {
  BOUNDARY: conditionParser({
    passes: (content) => numberOf(content) <= realm(),
    tip: (content) => `境界达到【${BoundaryConfigLO.get(content)?.name ?? content}】开放`,
    desc: () => '',
    value: (content) => [realm(), numberOf(content)],
    events: told(() => BoundaryModule.ins, BoundaryMsg.BOUNDARY_UPGRADE),
  }),
};
