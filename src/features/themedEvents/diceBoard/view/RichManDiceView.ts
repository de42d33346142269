import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { followOwned } from '#model/followOwned';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, button, column, image, label, row, stack, view } from '#ui/layout/pieces';
import { SelectCheckItem } from '#ui/widgets/SelectCheckItem';
import { openBoard, RichManModule } from '../RichManModule';

const FACES = 6;

const line = { w: 208, h: 72, gap: 4, justify: 'start' } as const;
const tick = () => view(() => SelectCheckItem);
const caption = (text: string) => label(text, { w: 128, align: 'left' });

const RichManDiceViewH = bind(
  CBaseView,
  {
    amountBox: column(
      { w: 208, gap: 8 },
      {
        tenBox: row(line, { tenClickBox: tick(), tenTF: caption('掷十枚') }),
        fiftyBox: row(line, { fiftyClickBox: tick(), fiftyTF: caption('掷五十枚') }),
      },
    ),
    throwBtn: button(
      '',
      { skin: 'dice_tray', w: 192, h: 184 },
      {
        diceImg: image('', { x: 0, y: 16, w: 112, h: 112 }),
        throwTF: label('投掷', { x: 0, y: -64, size: TypeSize.large, color: Look.paper, stroke: Look.ink, bold: true }),
      },
    ),
    restBox: column(
      { w: 208, gap: 8 },
      {
        skipBox: row(line, { skipClickBox: tick(), skipTF: caption('快步疾行') }),
        remainBox: backed(
          stack({ w: 192, h: 56 }, { remainTF: label('', { w: 176, color: Look.paper }) }),
          LookPicture.plate,
        ),
        freeTF: label('', { w: 192, size: TypeSize.small, color: Look.jade }),
      },
    ),
  },
  { flow: 'row', gap: 8, w: 640, h: 184 },
);

/** The dice: how many, how fast, and how many are left. */
@component('RichManDiceView')
export class RichManDiceView extends RichManDiceViewH {
  override regView(): void {
    followOwned(this, this.redraw);
  }

  override onShow(): void {
    this.addClick(this.throwBtn, () => openBoard()?.throwDice(RichManModule.ins.diceAmount));
    this.setDice(1);
    this.redraw();
  }

  redraw(): void {
    const model = RichManModule.ins;
    const board = openBoard();
    this.remainTF.text = `剩余：${board?.haveNum ?? 0}个`;
    // The number of dice includes the free throws, so it is higher than that in the wallet.
    this.freeTF.text = board?.freeLeft ? `含免费${board.freeLeft}次` : '';
    this.bindTick(this.tenClickBox, model.diceAmount === 10, (isOn) => {
      model.diceAmount = isOn ? 10 : 1;
    });
    this.bindTick(this.fiftyClickBox, model.diceAmount === 50, (isOn) => {
      model.diceAmount = isOn ? 50 : 1;
    });
    this.bindTick(this.skipClickBox, model.isSkip, (isOn) => {
      model.isSkip = isOn;
    });
  }

  /** A cell may send the figure farther than a die can. */
  setDice(points: number): void {
    if (points >= 1 && points <= FACES) this.diceImg.skin = `img_crlb_tzh0${points}`;
  }

  /** A single die leaves the tray while it rolls, and lies in it again with its points. */
  set isDieRolling(isRolling: boolean) {
    this.diceImg.visible = !isRolling;
  }

  private bindTick(tick: SelectCheckItem, isOn: boolean, choose: (isOn: boolean) => void): void {
    tick.isDefault = isOn;
    tick.setHandler(this, (status) => {
      if (openBoard()?.throwing.isPlaying) App.tips.toast('请耐心等待投掷结果');
      else choose(status);
      this.redraw();
    });
  }
}
