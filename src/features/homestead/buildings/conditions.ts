import { type ConditionParsers, conditionParser, inColor, pairOf } from '#model/condition/ConditionParser';
import { InstallationConfigLO } from '#tables/home/InstallationConfigLO';
import { InstallationModule } from './InstallationModule';
import { InstallationMsg } from './InstallationMsg';

function wanted(content: string): { name: string; level: number } {
  const [baseId, level] = pairOf(content);
  return { name: InstallationConfigLO.get(baseId)?.name ?? '', level };
}

/** Conditions on buildings of the homestead. */
export const homesteadConditions: ConditionParsers = {
  /** All buildings of a kind that are built have reached a level. */
  INSTALLATION_LEVEL: conditionParser({
    passes(content) {
      const [baseId, level] = pairOf(content);
      return (InstallationModule.ins.getBaseIdLoData(baseId)?.maxLevelVo()?.level ?? -1) >= level;
    },
    tip(content) {
      const { name, level } = wanted(content);
      return `${name}达到${level}级后可解锁`;
    },
    html(content) {
      const { name, level } = wanted(content);
      return `${name}达到${inColor(level)}级后解锁`;
    },
    value: pairOf,
    events: () => ({ [InstallationMsg.INSTALLATION_UPDATE_LEVEL]: InstallationModule.ins }),
  }),
};
