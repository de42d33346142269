import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { DateUtil } from '#framework/time/DateUtil';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardSO } from '#model/reward/RewardSO';
import { RewardType } from '#model/reward/RewardType';
import { VitalityModule } from '#model/vitality/VitalityModule';
import { VitalityNetCmd } from '#model/vitality/VitalityNetCmd';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, box, button, countdown, image, label, row } from '#ui/layout/pieces';
import { CommonBuyWin } from './CommonBuyWin';

const ICON_SIZE = 40;

const AttemptsLineH = bind(
  CBaseView,
  {
    plateBox: backed(
      row(
        { h: 48, gap: 12, pad: [0, 4, 0, 16], live: true },
        {
          iconImg: image('', { w: ICON_SIZE, h: ICON_SIZE }),
          leftTF: label('', { color: Look.paper }),
          nextTF: countdown('$1后+1', { color: Look.gold, format: DateUtil.chineseCountDown2 }),
          // Larger than it looks: a thumb has to hit it.
          addBtn: button('', { skin: '', w: 56, h: 72 }, { addImg: image('icon_plus', { w: 40, h: 40 }) }),
          // Keeps the text off the plate's edge where there is no plus.
          edgeBox: box({ w: 1, h: 1 }),
        },
      ),
      LookPicture.plate,
    ),
  },
  { flow: 'stack', w: 400, h: 56 },
);

interface Attempts {
  left: number;
  /** Absent where the attempts are things that can be piled up. */
  most?: number;
  /** In place of "剩余次数：". */
  caption?: string;
  /** What the plus does, `buyAttempts` as a rule. Without it there is no plus. */
  buy?: (() => void) | undefined;
}

interface AttemptOffer {
  /** What is bought, one piece of it. The amount of a plain record is shown as what the player has. */
  thing: BaseRewardParser | RewardRecord | null | undefined;
  /** The price of one; without a price it is bought at once. */
  price: BaseRewardParser | null | undefined;
  /** How many more the day allows. */
  left: number;
  /** The toast when it allows none. */
  usedUpText?: string;
  onBuy(count: number): void;
}

/** How often the player may still do something, when the next time comes, and a plus to buy more. */
@component('AttemptsLine')
export class AttemptsLine extends AttemptsLineH {
  private code: number | undefined;
  private buy: (() => void) | null = null;

  override regView(): void {
    this.regViewFun(VitalityModule.ins, VitalityModule.VITALITY_CHANGE, this.drawStamina);
  }

  /** Points came back while it was hidden. */
  override onShow(): void {
    this.drawStamina();
  }

  /** The caller shows it again whenever the numbers change. */
  show({ left, most, caption = '剩余次数：', buy }: Attempts): void {
    this.code = undefined;
    this.nextTF.stop();
    this.iconImg.visible = false;
    this.draw(most === undefined ? `${caption}${left}` : `${caption}${left}/${most}`, buy);
  }

  /** Shows one kind of stamina and keeps it up to date. `buy` is for modes that sell it in their own way or never. */
  showStamina(code: number, buy: (() => void) | null = () => buyStamina(code)): void {
    this.code = code;
    this.buy = buy;
    this.drawStamina();
  }

  private drawStamina(): void {
    const { code } = this;
    if (code === undefined) return;
    const kind = VitalityModule.ins.GetVitality(code);
    this.iconImg.visible = true;
    this.iconImg.skin = staminaOf(code)?.getShowImg(ICON_SIZE, ICON_SIZE) ?? '';
    this.nextTF.set(kind?.nextRefreshTime);
    this.draw(`${kind?.Value ?? 0}/${kind?.limit ?? 0}`, kind && this.buy);
  }

  private draw(text: string, buy: (() => void) | null | undefined): void {
    this.leftTF.text = text;
    this.addBtn.visible = !!buy;
    this.edgeBox.visible = !buy;
    this.setTap(buy ?? undefined, this.addBtn);
  }
}

/** Asks how many, and buys what can be paid. */
export function buyAttempts({ thing, price, left, usedUpText = '今日购买达到上限', onBuy }: AttemptOffer): void {
  if (left <= 0) App.tips.toast(usedUpText);
  else if (!price) onBuy(1);
  else {
    const buy = (count: number) => {
      onBuy(count);
      CommonBuyWin.closeUI();
    };
    CommonBuyWin.openUI(thing, price, buy, left);
  }
}

/** `needed`: the points that the player tried to spend. If they have come back by then, nothing is bought. */
export function buyStamina(code: number, needed = Number.POSITIVE_INFINITY): void {
  const kind = VitalityModule.ins.GetVitality(code);
  // While a purchase is on its way, the player would pay for a second one.
  if (!kind || VitalityNetCmd.ins.buyLock.isLocked) return;
  buyAttempts({
    thing: staminaOf(code),
    price: kind.config.costItem?.parser,
    left: kind.remainBuyTimes,
    usedUpText: '每日购买达到上限',
    onBuy(count) {
      if (kind.Value >= needed) App.tips.toast(`${kind.config.name}已恢复`);
      else VitalityNetCmd.ins.buyVitality(code, count);
    },
  });
}

const staminaOf = (code: number) => new RewardSO({ type: RewardType.VITALITY.name, code, amount: 1 }).parser;
