import { rows } from '#tables/core/TableWriter';
import { GemstoneConfigLO } from '#tables/gemstone/GemstoneConfigLO';
import { gemItem, KINDS } from './gemstones';

export default rows(
  GemstoneConfigLO,
  KINDS.map(({ id, type, style, name, parts }) => ({
    id,
    type,
    styleBaseId: style,
    gemName: name,
    ...(parts.length > 1
      ? { isDoubleAttr: true, attrBaseTypes: parts.map((part) => part.type) }
      : { costItems: gemItem('STONE', 6) }),
  })),
);
