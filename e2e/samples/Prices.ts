import { AttemptsLine } from '#features/mall/view/AttemptsLine';
import { TimerMgr } from '#framework/time/TimerMgr';
import { CostItemComp } from '#model/cell/CostItemComp';
import { VitalityModule } from '#model/vitality/VitalityModule';
import { CurrencyItemComp } from '#model/wallet/CurrencyItemComp';
import { ARENA_TRY } from '#sandbox/tables/arena/arena';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, createView } from '#ui/layout/bind';
import { button, column, row, title, view } from '#ui/layout/pieces';
import type { Sample } from '../Sample';

const cost = () => CostItemComp;
const PricesWinH = bind(CBaseWin, {
  titleTF: title('行囊所值'),
  currencyRow: row({}, { copperItem: view(() => CurrencyItemComp), goldItem: view(() => CurrencyItemComp) }),
  vitalityRow: row({}, { teaItem: view(() => CurrencyItemComp), drugItem: view(() => CurrencyItemComp) }),
  staminaLine: view(() => AttemptsLine),
  attemptsLine: view(() => AttemptsLine),
  costColumn: column({ gap: 16, pad: 24 }, { cheap: view(cost), dear: view(cost), missing: view(cost) }),
  bottomBox: row(
    { gap: 16 },
    {
      cancelBtn: button('取消', { w: 168 }),
      buyBtn: button('', { main: true, w: 168 }, { price: view(cost, {}, { isPriceOnly: true }) }),
      dearBtn: button('', { w: 168 }, { dearPrice: view(cost, {}, { isPriceOnly: true }) }),
    },
  ),
});

class PricesWin extends PricesWinH {}

/** What the player has, and what things cost. */
export const sample: Sample = async ({ root, login }) => {
  await login();
  const window = createView(PricesWin);
  root.addChildLast(window);
  window.copperItem.setCurrency('0_0_true');
  window.goldItem.setCurrency('0_1_true');
  window.teaItem.setVitality(`4_${ARENA_TRY}_true`, true);
  window.drugItem.setCurrency({ type: 'ITEM', code: 1001 });
  const spent = { id: ARENA_TRY, value: 12, preRecoverDate: TimerMgr.time, dailyRecoverTimes: 0, dailyBuyTimes: 0 };
  VitalityModule.ins.UpdateData(spent);
  window.staminaLine.showStamina(ARENA_TRY);
  window.attemptsLine.show({ left: 3, most: 5, buy() {} });
  window.cheap.setCost('0_0_20000');
  window.dear.setCost({ type: 'CURRENCY', code: 1, amount: 123456 });
  window.missing.setCost('2_1103_5', 28);
  window.price.setCost('0_1_50');
  window.dearPrice.setCost('0_1_99999');
};
