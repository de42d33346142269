import { AttributeMgr } from '../attribute/AttributeMgr';
import type { AttrValue } from '../attribute/AttrValue';
import { QualityTextUtil } from '../quality/QualityTextUtil';

interface Bonuses {
  readonly fixedValues?: readonly AttrValue[];
  readonly fixedValuesRate1?: readonly AttrValue[];
}

/** The bonuses of a level as rich text, one per line. */
export function attrLines({ fixedValues, fixedValuesRate1 }: Bonuses, color: string, valueColor = color): string {
  return [...(fixedValues ?? []), ...(fixedValuesRate1 ?? [])]
    .map((attr) => {
      const [name, value] = AttributeMgr.getAlterTrans(attr);
      return QualityTextUtil.appendColor(`${name}：`, color) + QualityTextUtil.appendColor(`${value}`, valueColor);
    })
    .join('\n');
}
