import type { Label } from '#engine/text/Label';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { EndlessBuffConfigLO } from '#tables/endlessTrial/EndlessBuffConfigLO';
import { EndlessBuffLevelConfigLO } from '#tables/endlessTrial/EndlessBuffLevelConfigLO';
import type { EndlessBuff } from './records';

const UNKNOWN = '无配置';
const COLORS: Readonly<Record<number, readonly [text: string, stroke: string]>> = {
  2: ['#DBFFE4', '#4E7658'],
  3: ['#DAEDFF', '#557aac'],
  4: ['#ECE8FF', '#786AB5'],
  5: ['#FFF2E6', '#AE7044'],
};

/** The tile in the colour of its quality. */
export function buffTile({ quality }: EndlessBuff): string {
  return `pz_${quality - 1}`;
}

export function buffName(buffId: number): string {
  return EndlessBuffConfigLO.getMultiOne(['buffId'], [buffId])?.name ?? UNKNOWN;
}

/** "攻击+240" */
export function buffText({ buffId, buffLv, quality }: EndlessBuff): string {
  const row = EndlessBuffLevelConfigLO.getMultiOne(['buffId', 'level', 'quality'], [buffId, buffLv, quality]);
  return row?.fixedValue ? AttributeMgr.getAttrStr([row.fixedValue]).join() : '';
}

/** Writes its name in the colours of its quality. */
export function showBuffName(label: Label, { buffId, quality }: EndlessBuff): void {
  label.text = buffName(buffId);
  const [color, stroke] = COLORS[quality] ?? [];
  if (!color || !stroke) return;
  label.fontColor = color;
  label.strokeColor = stroke;
  label.stroke = 3;
}
