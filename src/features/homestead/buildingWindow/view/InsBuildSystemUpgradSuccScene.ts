// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { AttrChangeList } from '#model/attribute/view/AttrChangeList';
import { drawStep, stepBadges } from '#model/quality/growthPieces';
import { CBaseScene } from '#ui/base/CBaseScene';
import { bind, fitView } from '#ui/layout/bind';
import { darken } from '#ui/layout/darken';
import { Look, LookPicture } from '#ui/layout/look';
import { anywhere, backed, box, column, image, label, stack, title, view } from '#ui/layout/pieces';
import type { InstallationVoData } from '../../buildings/InstallationVoData';
import { InstallationUIMgr } from '../../map/InstallationUIMgr';
import { effectChanges } from '../effects';

const InsBuildSystemUpgradSuccSceneH = bind(CBaseScene, {
  closeBox: anywhere(),
  contentBox: column(
    { wcenterX: 0, wcenterY: 0, gap: 16 },
    {
      titleTF: title('', { size: 72, color: Look.gold, stroke: Look.ink, h: 88 }),
      houseBox: box(
        { w: 560, h: 312 },
        {
          stageImg: image('home_stage', { x: 0, y: 0, w: 560, h: 312 }),
          iconImg: image('', { x: 0, y: -136, anchorY: 0, scale: 0.66 }),
        },
      ),
      sheetBox: backed(
        column(
          { w: 608, gap: 12, pad: [24, 24, 32, 24] },
          {
            nameTF: title('', { color: Look.ink }),
            levelBox: stack({ w: 496, h: 56 }, stepBadges()),
            effectList: view(() => AttrChangeList),
          },
        ),
        LookPicture.card,
      ),
      hintTF: label('点击任意处继续', { color: Look.deepPaper }),
    },
  ),
});

/** Celebrates a building that has been finished or raised. */
@component('InsBuildSystemUpgradSuccScene')
export class InsBuildSystemUpgradSuccScene extends InsBuildSystemUpgradSuccSceneH {
  override useSceneStack = false;

  override onInit(): void {
    darken(this.closeBox);
  }

  override onShow(slot: InstallationVoData, isNew: boolean): void {
    const { level, levelLo } = slot;
    const before = isNew ? undefined : slot.getLevelLo(level - 1);
    this.setTap(() => this.closeSelf(), this.closeBox);
    this.titleTF.text = isNew ? '建造成功' : '升级成功';
    this.iconImg.skin = levelLo.buildIcon;
    this.nameTF.text = slot.name;
    drawStep(this, `${level - 1}级`, `${level}级`);
    this.effectList.array = before ? effectChanges(before, levelLo) : effectChanges(levelLo);
    fitView(this.node);
  }

  override onHide(): void {
    InstallationUIMgr.ins.checkOpenSuccessWin();
  }
}
