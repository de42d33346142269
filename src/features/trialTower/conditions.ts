import { type ConditionParsers, conditionParser, numberOf, reached, told } from '#model/condition/ConditionParser';
import { TowerLevelConfigLO } from '#tables/tower/TowerLevelConfigLO';
import { floorsOf } from './floors';
import { TowerModule } from './TowerModule';
import { TowerMsg } from './TowerMsg';

const model = () => TowerModule.ins;
const numberOfFloor = (content: string) => TowerLevelConfigLO.get(numberOf(content))?.level;

/** The numbers begin anew in each difficulty; what was reached in an earlier one counts too. */
function highestNumber(): number {
  const { passed } = model();
  return passed ? Math.max(passed.level, floorsOf(passed.difficulty - 1).at(-1)?.level ?? 0) : 0;
}

const floorText = (content: string) => `${numberOfFloor(content) ?? content}层`;
const numberText = (content: string) => `${content}层`;

export const towerConditions: ConditionParsers = {
  /** The content is the id of a floor, of which only the number is compared. */
  TOWER: conditionParser({
    passes: (content) => model().passlevel >= (numberOfFloor(content) ?? Number.POSITIVE_INFINITY),
    desc: floorText,
    short: floorText,
    value: (content) => [model().passlevel, numberOfFloor(content) ?? 0],
  }),
  TOWER_LEVEL: reached(
    highestNumber,
    numberText,
    told(model, TowerMsg.TOWER_LOGIN_UPDATE, TowerMsg.TOWER_LEVEL_UPDATE),
    numberText,
  ),
};
