import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { column, image, label, redDot, stack, view } from '#ui/layout/pieces';
import { RewardCell } from '../../cell/RewardCell';
import type { BaseRewardParser } from '../../reward/BaseRewardParser';
import type { RewardRecord } from '../../reward/RewardRecord';

const ChoiceRowH = bind(
  CBaseView,
  {
    iconBox: stack(
      { w: 96, h: 96 },
      { itemView: view(() => RewardCell, { scale: 0.85 }), iconImg: image('', { w: 80, h: 80 }) },
    ),
    textBox: column(
      { grow: true, align: 'start', gap: 8 },
      {
        nameTF: label('', { fill: true, size: 28, align: 'left' }),
        hasNumTF: label('', { fill: true, align: 'left', color: Look.fadedInk }),
      },
    ),
    selectImg: image(LookPicture.selected, { sidedAlign: 0, stretch: true, visible: false }),
    redImg: redDot({ wtop: 8, wright: 8, visible: false }),
  },
  { flow: 'row', frame: 'card', w: 416, h: 120 },
);

/** One thing that the player may choose, with how many there are of it. */
export class ChoiceRow extends ChoiceRowH {
  override onShow(): void {
    this.addClick(this, this.choose, true);
  }

  /** Called when the player taps the row. */
  protected choose(): void {}

  /** Shows the thing and returns its parser, which belongs to the cell. */
  protected showThing(thing: BaseRewardParser | RewardRecord | undefined): BaseRewardParser | null {
    this.itemView.setData(thing);
    this.itemView.hideAmount();
    this.itemView.allowClick(false);
    const parser = this.itemView.rewardParser;
    this.nameTF.text = parser?.getName() ?? '';
    this.hasNumTF.text = parser ? `拥有:${parser.getTotalNum()}` : '';
    return parser;
  }
}
