import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, repeat, title } from '#ui/layout/pieces';
import { EndlessModule } from '../EndlessModule';
import { PRIORITIES } from '../EndlessPreset';
import { DemonTowerSetItem } from './DemonTowerSetItem';

const DemonTowerPresetWinH = bind(CBaseWin, {
  titleTF: title('加成偏好'),
  descTF: label('启用后，每次选择加成都按优先级自动进行', { w: 528, wrap: true, color: Look.fadedInk }),
  list: repeat(() => DemonTowerSetItem, { gap: 8, w: 528, h: 432 }),
  challengeBtn: button('启用偏好', { main: true }),
});

/** Which buffs the player prefers, and whether the server chooses by them. */
@component('DemonTowerPresetWin')
export class DemonTowerPresetWin extends DemonTowerPresetWinH {
  override onShow(): void {
    this.addClick(this.challengeBtn, this.toggle);
    this.challengeBtn.text = EndlessModule.ins.preset.isAutoPreset ? '手动选择' : '启用偏好';
    this.redraw();
  }

  private redraw(): void {
    const { preset } = EndlessModule.ins;
    const { presetVo } = preset;
    this.list.show(PRIORITIES, (item, priority) =>
      item.setData(priority, presetVo[priority], (buffId) => {
        preset.choose(priority, buffId);
        this.redraw();
      }),
    );
  }

  private toggle(): void {
    EndlessModule.ins.preset.updateAutoPreset();
    this.closeSelf();
  }
}
