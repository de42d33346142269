import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { image, list, title, view } from '#ui/layout/pieces';
import { starLevelsOf } from '../starLevels';
import { WingModule } from '../WingModule';
import { WingSkillPreItem } from './WingSkillPreItem';

const WingSkinSkillListH = bind(CBaseWin, {
  titleTF: title('宠物技能'),
  curSkill: view(() => WingSkillPreItem),
  lineImg: image('img_fgx04', { w: 560, h: 8, stretch: true }),
  panel: list(() => WingSkillPreItem, { h: 600 }),
});

/** The followed skin's skill: as it is now, and at every star level. */
@component('WingSkinSkillList')
export class WingSkinSkillList extends WingSkinSkillListH {
  override onShow(): void {
    this.curSkill.showCur();
    this.panel.renderHandler = (item, index) => item.show(this.panel.getItem(index), index);
    this.panel.array = starLevelsOf(WingModule.ins.skinId);
    this.panel.scrollTo(0);
  }
}
