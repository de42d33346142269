import {
  type ConditionParser,
  type ConditionParsers,
  conditionParser,
  inColor,
  pairOf,
  told,
} from '#model/condition/ConditionParser';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MartialArtsMsg } from './MartialArtsMsg';
import { MartialArtsModule } from './model/MartialArtsModule';

const martialArts = () => MartialArtsModule.ins;

/** This many martial arts of a star were owned at some time. */
function starCount(count: (star: number) => number, kind: string): ConditionParser {
  const text = (content: string, show: (text: string) => string) => {
    const [amount, star] = pairOf(content);
    return `获得${amount}个${show(`${star}星`)}${kind}可解锁`;
  };
  return conditionParser({
    passes(content) {
      const [amount, star] = pairOf(content);
      return count(star) >= amount;
    },
    tip: (content) => text(content, String),
    html: (content) => text(content, inColor),
    value: pairOf,
    events: told(martialArts, MartialArtsMsg.MARTIAL_ARTS_GET_OR_RECOVER),
  });
}

/** A condition that a certain martial art has reached a level. `kind` names what sort of level. */
function martialArtLevel(levelOf: (baseId: number) => number, kind: string, event: MartialArtsMsg): ConditionParser {
  const text = (content: string, show: (text: string) => string) => {
    const [baseId, level] = pairOf(content);
    return `${MartialArtsConfigLO.get(baseId)?.name ?? ''}${kind}达到${show(`${level}级`)}可解锁`;
  };
  return conditionParser({
    passes(content) {
      const [baseId, level] = pairOf(content);
      return levelOf(baseId) >= level;
    },
    tip: (content) => text(content, String),
    html: (content) => text(content, inColor),
    value: pairOf,
    events: told(martialArts, event),
  });
}

export const cardConditions: ConditionParsers = {
  MARTIAL_ARTS_STAR_AMOUNT: starCount((star) => martialArts().historyStarNum(star), '功法'),
  JUE_XUE_AMOUNT: starCount((star) => martialArts().historyJueXueNum(star), '绝学功法'),
  MARTIAL_ARTS_CULTIVATION: martialArtLevel(
    (baseId) => martialArts().cultivationHistoryLv(baseId),
    '潜修等级',
    MartialArtsMsg.MARTIAL_ARTS_CULTIVATION_HISTORY_LV_UPDATE,
  ),
  MARTIAL_ARTS_CAMP: martialArtLevel(
    (baseId) => martialArts().campHistoryLv(baseId),
    '正邪等级',
    MartialArtsMsg.MARTIAL_ARTS_CAMP_HISTORY_LV_UPDATE,
  ),
};
