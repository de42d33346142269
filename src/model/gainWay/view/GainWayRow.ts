import { App } from '#framework/App';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, column, image, label } from '#ui/layout/pieces';
import type { PanelClass } from '#ui/UIHooks';
import { functionTitle } from '../functionTitle';
import type { GainWay } from '../GainWay';
import { GainWayJumper } from '../GainWayJumper';
import { wayFunction } from '../wayFunction';

const GainWayRowH = bind(
  CBaseView,
  {
    iconImg: image('', { w: 72, h: 72 }),
    textBox: column(
      { grow: true, align: 'start', gap: 0 },
      {
        titleTF: label('', { fill: true, size: 28, align: 'left' }),
        descTF: label('', { fill: true, h: 0, align: 'left' }),
      },
    ),
    goBtn: button('GO!!!', { w: 144, h: 72 }),
  },
  { flow: 'row', frame: 'card', pad: [8, 16, 8, 16], w: 560, h: 96 },
);

/** One way to get more of a thing, with the picture of the function that it leads to. */
export class GainWayRow extends GainWayRowH {
  /** Called when a tap has led the player away, with the scene on which they were. */
  onGone: ((from: PanelClass | null) => void) | null = null;
  private readonly jumper = new GainWayJumper();

  override onShow(): void {
    this.addClick(this.goBtn, this.go);
  }

  setData(way: GainWay): void {
    this.jumper.changeByGain(way);
    const uiId = wayFunction(this.jumper.data);
    this.titleTF.text = functionTitle(uiId);
    this.descTF.text = '';
    this.iconImg.skin = UiSettingLO.get(uiId)?.gainIcon ?? '';
    this.goBtn.text = way.actionName || 'GO!!!';
  }

  private go(): void {
    const from = App.gui.nowScene;
    this.jumper.run();
    this.onGone?.(from);
  }
}
