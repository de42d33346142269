import { component } from '#engine/scene/ClassRegistry';
import { milestoneBar } from '#model/claim/pieces';
import { followOwned } from '#model/followOwned';
import { PetDungeonAttrScoreConfigLO } from '#tables/petDungeon/PetDungeonAttrScoreConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { column, label, repeat, row, scroll, spine } from '#ui/layout/pieces';
import { playOnce } from '#ui/spine/playOnce';
import { PetDungeonModule } from '../../PetDungeonModule';
import { PetDungeonMsg } from '../../PetDungeonMsg';
import { PetDungeonNetCmd } from '../../PetDungeonNetCmd';
import { PetDungeonBuffCell } from './PetDungeonBuffCell';
import { PetDungeonTalentItem } from './PetDungeonTalentItem';
import { UnlockedShow } from './UnlockedShow';

/** The height of a row beside the ladder. */
const PITCH = 104;
const CLIMB_SECONDS = 0.3;

const PetDungeonCultivateViewH = bind(
  CBaseView,
  {
    scorePanel: scroll(
      { w: 248, fill: true },
      {
        ladderBox: row(
          { live: true, gap: 0, align: 'start' },
          {
            proBar: milestoneBar({ isUpright: true, isRising: true, pitch: PITCH, w: 112 }),
            scoreList: repeat(() => PetDungeonBuffCell, { gap: 0 }),
          },
        ),
      },
    ),
    attrBox: column(
      { w: 388, fill: true, gap: 12 },
      {
        scoreTF: label('', { size: TypeSize.large }),
        hintTF: label('每次修炼都为灵宠积攒默契', { size: TypeSize.small, color: Look.fadedInk }),
        attrPanel: scroll(
          {},
          { talentBox: repeat(() => PetDungeonTalentItem, { flow: 'grid', columns: 2, gap: 12, w: 388 }) },
        ),
      },
    ),
    uiSpine: spine('', { x: 0, y: 0, visible: false }),
  },
  { flow: 'row', gap: 8, w: 640, h: 1000 },
);

/** Raises what the pet takes along on every run. Beside it, what all that was spent has unlocked. */
@component('PetDungeonCultivateView')
export class PetDungeonCultivateView extends PetDungeonCultivateViewH {
  override regView(): void {
    followOwned(this, this.redraw);
    this.regViewFun(PetDungeonModule.ins, PetDungeonMsg.UPDATE_DEPLOY_PET, this.redraw);
    this.regViewFun(PetDungeonModule.ins, PetDungeonMsg.ATTR_UPGRADE, this.climb);
  }

  onUpdate(): void {
    this.redraw();
    // Waits until the ladder has its height.
    this.timer.frameOnce(2, this, this.showReached);
  }

  /** The panel scrolls with the score, so that its present place on the ladder stays in sight. */
  private climb(): void {
    this.redraw();
    this.showReached(CLIMB_SECONDS);
  }

  private showReached(seconds = 0): void {
    const { attrScore } = PetDungeonModule.ins.info;
    const ahead = PetDungeonAttrScoreConfigLO.getAll().filter(({ id }) => id > attrScore).length;
    this.scorePanel.scrollToOffset({ x: 0, y: ahead * PITCH - this.scorePanel.h / 2 }, seconds);
  }

  private redraw(): void {
    const { info, cultivation } = PetDungeonModule.ins;
    const rows = PetDungeonAttrScoreConfigLO.getAll();
    this.scoreTF.text = `默契 ${info.attrScore}`;
    this.proBar.show(
      info.attrScore,
      rows.map(({ id }) => ({ threshold: id })),
    );
    this.scoreList.show([...rows].reverse(), (cell, scoreRow) => cell.setData(scoreRow, info.attrScore >= scoreRow.id));
    this.talentBox.show(cultivation.attrTypes(), (item, type) => item.setData(type, () => this.raise(item)));
  }

  private raise(item: PetDungeonTalentItem): void {
    const { cultivation } = PetDungeonModule.ins;
    const type = item.dataSource;
    if (cultivation.isMaxLevel(type) || !cultivation.attrLvLo(type)?.costItem?.isEnough(true)) return;
    PetDungeonNetCmd.ins.upgradeAttr(type, (unlocked) => {
      const { x, y } = this.node.worldToLocal(item.node.localToWorld({ x: 0, y: 0 }));
      this.uiSpine.pos(x, y);
      void playOnce(this.uiSpine, 'chongwu_shengjie', 'enter');
      if (unlocked) UnlockedShow.ins.add(unlocked);
    });
  }
}
