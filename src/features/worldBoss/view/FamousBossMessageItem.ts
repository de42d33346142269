import { component } from '#engine/scene/ClassRegistry';
import { RichText } from '#engine/text/RichText';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { richText } from '#ui/layout/pieces';
import type { ScoreRecord } from '../records';

export const LOG_WIDTH = 400;

const FamousBossMessageItemH = bind(
  CBaseView,
  { descHTML: richText('', { x: -LOG_WIDTH / 2, y: 0, anchorX: 0, size: TypeSize.small, color: Look.paper }) },
  { w: LOG_WIDTH, h: 30 },
);

/** A line of the log: which player has gained how much, and from whom. */
@component('FamousBossMessageItem')
export class FamousBossMessageItem extends FamousBossMessageItemH {
  setData(record: ScoreRecord): void {
    this.descHTML.text = `<outline color=#1e1e1e width=2>${textOf(record)}</outline>`;
    const scale = Math.min(1, LOG_WIDTH / (this.descHTML.w || 1));
    this.descHTML.scaleXY(scale, scale);
  }
}

export function textOf({ attackerName, defenderName, score }: ScoreRecord): string {
  if (!defenderName) return `玩家${nameOf(attackerName)}获得<color=#4fd833>${score}</color>点积分`;
  return `${nameOf(attackerName)}成功夺走了${nameOf(defenderName)}<color=#ff3333>${score}</color>积分`;
}

function nameOf(name: string): string {
  return `<color=#ffdf91>${RichText.escape(name)}</color>`;
}
