import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { clamp } from '#framework/core/numbers';
import { StringUtil } from '#framework/StringUtil';
import { AttrImgKind, AttributeMgr } from '#model/attribute/AttributeMgr';
import { PetDungeonExpConfigLO } from '#tables/petDungeon/PetDungeonExpConfigLO';
import { PetDungeonValueConfigLO } from '#tables/petDungeon/PetDungeonValueConfigLO';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { animated, box, image, label, progress } from '#ui/layout/pieces';
import { PetDungeonModule } from '../PetDungeonModule';
import { PetDungeonMsg } from '../PetDungeonMsg';

const CHANGED = 'petDungeonValueChanged';
const swell = [
  [0, 1],
  [0.1, 1.15, 'quadOut'],
  [0.3, 1, 'quadIn'],
] as const;

defineClip(CHANGED, { tracks: { '': { scaleX: swell, scaleY: swell } } });

const icon = (w: number) => image('', { x: 24 - w / 2, y: 0, w: 40, h: 40 });
const value = (w: number, y = 0) =>
  label('', { x: 52 - w / 2, y, w: w - 56, size: TypeSize.small, align: 'left', color: Look.paper });
const bar = (w: number) => progress({ x: 24, y: -16, w: w - 56, h: 12 });
const size = (w: number) => ({ w, h: 64 });

const RunValuesViewH = bind(
  CBaseView,
  {
    plateImg: image('ui_plate', { x: 0, y: 0, w: 688, h: 72, stretch: true }),
    expBox: animated(box(size(136), { expIconImg: icon(136), expTF: value(136, 12), expPro: bar(136) }), CHANGED),
    hpBox: animated(
      box(size(264), {
        hpIconImg: icon(264),
        hpTF: value(264, 12),
        hpProTF: label('', { x: 100, y: 12, w: 56, size: TypeSize.small, align: 'right', color: Look.paper }),
        hpPro: bar(264),
      }),
      CHANGED,
    ),
    attackBox: animated(box(size(128), { attackIconImg: icon(128), attackTF: value(128) }), CHANGED),
    defendBox: animated(box(size(128), { defendIconImg: icon(128), defendTF: value(128) }), CHANGED),
  },
  { flow: 'row', gap: 8, w: 688, h: 72 },
);

/** How the run stands: experience, life, attack and defence. What changes swells for a moment. */
@component('RunValuesView')
export class RunValuesView extends RunValuesViewH {
  override regView(): void {
    const model = PetDungeonModule.ins;
    this.regViewFun(model, PetDungeonMsg.UPDATE_EXP, () => this.changed(this.expBox));
    this.regViewFun(model, PetDungeonMsg.EVENT_CUR_HP_CHANGE, () => this.changed(this.hpBox));
    this.regViewFun(model, PetDungeonMsg.ATTACK_ATTR_UPDATE, () => this.changed(this.attackBox));
    this.regViewFun(model, PetDungeonMsg.DEFEND_ATTR_UPDATE, () => this.changed(this.defendBox));
    this.regViewFun(model, PetDungeonMsg.UPDATE_DEPLOY_PET, this.draw);
  }

  override onShow(): void {
    this.expIconImg.skin = PetDungeonValueConfigLO.EXP_ICON;
    this.hpIconImg.skin = iconOf('HP');
    this.attackIconImg.skin = iconOf('ATTACK');
    this.defendIconImg.skin = iconOf('DEFEND');
    this.draw();
  }

  private changed(box: Node): void {
    box.getComponent(Animation)?.play();
    this.draw();
  }

  private draw(): void {
    const { info, run } = PetDungeonModule.ins;
    const level = PetDungeonExpConfigLO.get(info.expLv);
    if (level) {
      this.expTF.text = `等级${info.expLv}`;
      this.expPro.progress = shareOf(info.exp, level.exp);
    }
    this.hpTF.text = `${StringUtil.num2Wan(info.curHp)}/${StringUtil.num2Wan(info.maxHp)}`;
    const life = shareOf(info.curHp, info.maxHp);
    this.hpProTF.text = StringUtil.num2Per(life, 0);
    this.hpPro.progress = life;
    this.attackTF.text = StringUtil.num2Wan(run.values.attackValue());
    this.defendTF.text = StringUtil.num2Wan(run.values.defendValue());
  }
}

const iconOf = (attr: string) => AttributeMgr.getProImg(attr, AttrImgKind.PET_DUNGEON_UNIT) ?? '';
const shareOf = (part: number, whole: number) => (whole > 0 ? clamp(part / whole, 0, 1) : 0);
