import type { Label } from '#engine/text/Label';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { EndlessBuffConfigLO } from '#tables/endlessTrial/EndlessBuffConfigLO';
import { EndlessBuffLevelConfigLO } from '#tables/endlessTrial/EndlessBuffLevelConfigLO';
import { Look } from '#ui/layout/look';
import type { EndlessBuffLvVo } from './records';

const UNKNOWN = '无配置';
const COLORS: Readonly<Record<number, readonly [text: string, stroke?: string]>> = {
  2: ['#DBFFE4', '#4E7658'],
  3: ['#DAEDFF', '#557aac'],
  4: ['#ECE8FF', '#786AB5'],
  5: ['#FFF2E6', '#AE7044'],
};

/** The tile in the colour of its quality. */
export function qulaityKIcon({ quality }: EndlessBuffLvVo): string {
  return `pz_${quality - 1}`;
}

export function buffName(buffId: number): string {
  return nameOf(buffId) ?? UNKNOWN;
}

/** "攻击+240" */
export function buffText({ buffId, buffLv, quality }: EndlessBuffLvVo): string {
  const row = EndlessBuffLevelConfigLO.getMultiOne(['buffId', 'level', 'quality'], [buffId, buffLv, quality]);
  return row?.fixedValue ? AttributeMgr.getAttrStr([row.fixedValue]).join() : '';
}

/** Writes a buff's name in the colours of its quality. Without a buff, or with an unknown one, the label is plain. */
export function showBuffName(label: Label, buff: EndlessBuffLvVo | undefined, otherwise = UNKNOWN): void {
  const name = buff && nameOf(buff.buffId);
  const [color, stroke] = (name && COLORS[buff.quality]) || [Look.paper];
  label.text = name ?? otherwise;
  label.fontColor = color;
  label.stroke = stroke ? 3 : 0;
  if (stroke) label.strokeColor = stroke;
}

function nameOf(buffId: number): string | undefined {
  return EndlessBuffConfigLO.getMultiOne(['buffId'], [buffId])?.name;
}
