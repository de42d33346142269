import { rows } from '#tables/core/TableWriter';
import { InstallationLevelConfigLO } from '#tables/home/InstallationLevelConfigLO';
import { growthAt, HALL, HOUSES, HomeItem, LEVELS, looksOf, MAX_HOUSE_LEVEL, secondsOfLevel } from './buildings';

/** The hall waits for the player's level, and all other buildings wait for the hall. */
const waitsFor = (id: number, level: number) =>
  id === HALL
    ? { levelCondition: `LEVEL_${Math.min(120, 71 + Math.round(1.6 * level))}` }
    : { upgradeBaseIds: [HALL], upgradeLevels: [level + 1] };

const ATTRS: Readonly<Record<string, string>> = { HP: '生命', ATTACK: '攻击', DEFEND: '防御' };

function effectsOf({ yields, attrs = [], gains }: (typeof HOUSES)[number], level: number, amount: number) {
  const gain = Object.entries(gains?.from ?? {}).filter(([from]) => Number(from) <= level);
  return [
    ...(yields ? [{ name: '产出', value: `${Math.round((6000 * amount) / yields.seconds) / 100}/分` }] : []),
    ...attrs.map(({ type, value }) => ({ name: ATTRS[type], value: `+${value * level}` })),
    ...(gains ? [{ name: gains.name, value: gain.at(-1)?.[1] }] : []),
  ];
}

export default rows(
  InstallationLevelConfigLO,
  HOUSES.flatMap((house) =>
    LEVELS.map((level) => {
      const { id, yields, attrs = [], privileges = {} } = house;
      const amount = yields ? Math.round(yields.amount * growthAt(level) * 10) / 10 : 0;
      const isLast = level === MAX_HOUSE_LEVEL;
      return {
        id: id * 100 + level,
        installationId: id,
        level,
        time: secondsOfLevel(level),
        content: [amount],
        fixedValues: attrs.map(({ type, value }) => ({ type, value: value * level })),
        privilegedIds: Object.entries(privileges).flatMap(([from, privilege]) =>
          Number(from) <= level ? [privilege] : [],
        ),
        curEffects: effectsOf(house, level, amount),
        score: 10 * level,
        ...(!isLast && { ...waitsFor(id, level), levelUpCost: `0_0_${6000 * level},2_${HomeItem.ORE}_${6 * level}` }),
        ...looksOf(house).find((look) => look.level === level),
      };
    }),
  ),
);
