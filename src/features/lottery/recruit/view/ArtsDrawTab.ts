import type { Button } from '#engine/controls/Button';
import type { AdvertisementBtn } from '#features/advertisement/view/AdvertisementBtn';
import type { SuperText } from '#ui/text/SuperText';
import { advertisedDraw, type DrawSource, drawOrBuy } from '../draws';
import { LotteryModule } from '../LotteryModule';
import type { OnDrawn } from '../LotteryNetCmd';
import type { LotteryResult } from '../records';
import { checkLotteryTips } from '../result/artsResults';
import type { DrawButton } from './DrawButton';
import type { DrawSwitch } from './DrawSwitch';
import { DrawTab } from './DrawTab';
import { WishLotteryEffectScene } from './effectScenes';

/** Base of the three tabs that draw martial arts. Their layouts end with `artsControls`. */
export class ArtsDrawTab extends DrawTab {
  declare descHtml: SuperText;
  declare jumpBtn: DrawSwitch;
  declare probablityBtn: Button;
  declare adBtn: AdvertisementBtn;
  declare oneLotteryBtn: DrawButton;
  declare tenLotteryBtn: DrawButton;
  #source: DrawSource | undefined;

  override onShow(): void {
    this.addClick(this.oneLotteryBtn, () => this.#draw(false));
    this.addClick(this.tenLotteryBtn, () => this.#draw(true));
    this.addClick(this.jumpBtn, this.#toggleSkip);
  }

  getSingleBtn(): DrawButton {
    return this.oneLotteryBtn;
  }

  getTenBtn(): DrawButton {
    return this.tenLotteryBtn;
  }

  protected showPool(source: DrawSource, desc: string): void {
    const { pool } = source;
    this.#source = source;
    this.descHtml.text = desc;
    this.jumpBtn.isOn = pool.isAniJump;
    this.oneLotteryBtn.show(pool.nextRow(), '研读');
    this.tenLotteryBtn.show(pool.manyLotteryLo, '研读', true);
    this.adBtn.setData(advertisedDraw(pool, this.#presenter(source), () => this.#mayDraw(source)));
  }

  /** The effect between the reply and the result, unless the player skips it. */
  protected thrill(_result: LotteryResult, showResult: () => void): void {
    WishLotteryEffectScene.openUI(showResult);
  }

  /** Called when a tap has found that its pool has ended. */
  protected onEnded(): void {
    this.refresh();
  }

  #mayDraw(source: DrawSource): boolean {
    const isRunning = source.mayDraw();
    if (!isRunning) this.onEnded();
    return isRunning;
  }

  #draw(isMany: boolean): void {
    const source = this.#source;
    if (!source || !this.#mayDraw(source)) return;
    const row = isMany ? source.pool.manyLotteryLo : source.pool.nextRow();
    drawOrBuy(row, this.#presenter(source), () => source.mayDraw());
  }

  #presenter(source: DrawSource): OnDrawn {
    return (result, row) => {
      const showResult = () => checkLotteryTips(source, result, row);
      if (source.pool.isAniJump || !this.isSelected) showResult();
      else this.thrill(result, showResult);
    };
  }

  #toggleSkip(): void {
    if (this.#source) LotteryModule.ins.changeAniState(this.#source.pool.type);
  }
}
