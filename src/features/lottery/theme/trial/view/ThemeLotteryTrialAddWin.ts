import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { image, label, repeat, scroll, title } from '#ui/layout/pieces';
import type { Addition } from '../ThemeTrialParser';
import { additionText } from '../trialTexts';

const ThemeLotteryTrialAddItemH = bind(
  CBaseView,
  {
    bgImg: image(LookPicture.card, { sidedAlign: 0, stretch: true }),
    descTF: label('', { w: 512, wrap: true, align: 'left' }),
  },
  { w: 560, pad: [16, 24, 16, 24] },
);

/** What one star adds. */
@component('ThemeLotteryTrialAddItem')
class ThemeLotteryTrialAddItem extends ThemeLotteryTrialAddItemH {
  setData(addition: Addition, index: number): void {
    this.descTF.text = additionText(addition);
    this.bgImg.visible = index % 2 === 1;
    fitView(this.node);
  }
}

const ThemeLotteryTrialAddWinH = bind(CBaseWin, {
  titleTF: title('上阵加成'),
  descPanel: scroll({ h: 600, grow: false }, { addBox: repeat(() => ThemeLotteryTrialAddItem, { w: 560, gap: 0 }) }),
});

/** What the grand prize adds in the trial, star by star. */
@component('ThemeLotteryTrialAddWin')
export class ThemeLotteryTrialAddWin extends ThemeLotteryTrialAddWinH {
  override onRefresh(additions: readonly Addition[]): void {
    this.addBox.show(additions, (item, addition, index) => item.setData(addition, index));
    this.descPanel.scrollToTop();
  }
}
