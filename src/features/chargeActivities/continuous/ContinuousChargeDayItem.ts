import { component } from '#engine/scene/ClassRegistry';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { StringUtil } from '#framework/StringUtil';
import { ClaimableCell } from '#model/claim/ClaimableCell';
import { ClaimState } from '#model/claim/ClaimState';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, repeat, stack } from '#ui/layout/pieces';
import type { ContinuousChargeParser } from './ContinuousChargeParser';

/** The day, and the three amounts. */
export const COLUMN_WIDTHS = { day: 96, one: 104, two: 176, three: 176 };

const CELL_SCALE = 0.68;

const cells = () => repeat(() => ClaimableCell, { flow: 'row', gap: 6 });

const ContinuousChargeDayItemH = bind(
  CBaseView,
  {
    dayTF: label('', { w: COLUMN_WIDTHS.day }),
    oneBox: stack({ w: COLUMN_WIDTHS.one, h: 96 }, { rewardsOne: cells() }),
    twoBox: stack({ w: COLUMN_WIDTHS.two, h: 96 }, { rewardsTwo: cells() }),
    threeBox: stack({ w: COLUMN_WIDTHS.three, h: 96 }, { rewardsThree: cells() }),
  },
  { flow: 'row', frame: 'card', gap: 0, pad: 0, w: 560, h: 112 },
);

/** One day of the streak: a reward for the first amount, and two for each of the others. */
@component('ContinuousChargeDayItem')
export class ContinuousChargeDayItem extends ContinuousChargeDayItemH {
  setData({ day, parser }: { day: number; parser: ContinuousChargeParser }): void {
    const rows = parser.getDayReward(day);
    this.dayTF.text = `第${StringUtil.getChineseNum(day)}天`;
    this.dayTF.fontColor = day === parser.unlockDay ? Look.cinnabar : Look.ink;
    for (const [index, column] of [this.rewardsOne, this.rewardsTwo, this.rewardsThree].entries()) {
      const row = rows.find(({ needMoney }) => needMoney === parser.baseLo?.moneys?.[index]);
      const state = row ? parser.stateOf(row) : ClaimState.LOCKED;
      const onClaim = () => row && ActivityNetCmd.ins.drawItemReward(parser.activityId, row.id, row.id);
      column.show(row?.rewards?.list.slice(0, index === 0 ? 1 : 2) ?? [], (cell, reward) =>
        cell.scaleXY(CELL_SCALE, CELL_SCALE).setData({ reward, state, onClaim }),
      );
    }
  }
}
