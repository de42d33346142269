import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, label, repeat, spine, title } from '#ui/layout/pieces';
import { QuestionWin } from '#ui/windows/QuestionWin';
import { fadeIn, showAtOnce } from '../pages/fade';
import { BOX_SKELETON } from './PetDungeonFindBoxWIn';
import { PetDungeonSkillBuffListWin } from './PetDungeonSkillBuffListWin';
import { PetDungeonSkillChooseItem } from './PetDungeonSkillChooseItem';

/** After this time the box is open. */
const BOX_MS = 600;

type OnChosen = (index: number, id: number) => void;

const PetDungeonSkillChooseWinH = bind(
  QuestionWin,
  {
    titleTF: title('', { x: 0, y: 344, size: 44, color: Look.gold }),
    hintTF: label('', { x: 0, y: 296, color: Look.deepPaper }),
    skillList: repeat(() => PetDungeonSkillChooseItem, { flow: 'row', x: 0, y: 28, w: 720, h: 504, gap: 16 }),
    backPackBtn: button('已有神通', { x: 0, y: -320 }),
    uiSpine: spine(BOX_SKELETON, { x: 0, y: -120, scale: 2.4, visible: false }),
    clickBox: box({ x: 0, y: 0, w: 720, h: 800, visible: false }),
  },
  { frame: 'none', w: 720, h: 800 },
);

/** One of several skills or buffs has to be taken: only a card closes it. */
@component('PetDungeonSkillChooseWin')
export class PetDungeonSkillChooseWin extends PetDungeonSkillChooseWinH {
  override modalClick = false;
  private onLeft: (() => void) | undefined;

  override onShow(): void {
    this.addClick(this.clickBox, this.showCards);
    this.addClick(this.backPackBtn, () => PetDungeonSkillBuffListWin.openUI());
  }

  /**
   * `onLeft`: nothing was chosen, as the way back to the main scene closes all windows, perhaps before their first
   * frame.
   */
  override onOpen(
    _ids?: readonly number[],
    _isSkill?: boolean,
    _onChosen?: OnChosen,
    _isInBox?: boolean,
    onLeft?: () => void,
  ): void {
    super.onOpen();
    this.onLeft = onLeft;
  }

  /** A further offer takes the place of the one that is seen. */
  override onRefresh(ids: readonly number[], isSkill: boolean, onChosen: OnChosen, isInBox = false): void {
    this.titleTF.text = isSkill ? '选择功法' : '领悟神通';
    if (isInBox) this.openBox();
    else this.showCards();
    this.hintTF.text = isSkill ? '此行只凭一门功法' : '择其一，伴你走完此行';
    this.skillList.show(ids, (item, id, index) =>
      item.setData(isSkill ? { skillId: id, buffId: 0 } : { skillId: 0, buffId: id }, () => {
        if (this.isUnread) return;
        this.onLeft = undefined;
        this.closeSelf();
        onChosen(index, id);
      }),
    );
  }

  override onHide(): void {
    this.onLeft?.();
  }

  /** The box bursts open, and the cards come out of it. A tap skips that. */
  private openBox(): void {
    showAtOnce(this.skillList, false);
    this.clickBox.visible = this.uiSpine.visible = true;
    this.uiSpine.playAni('xiangzi4_exit');
    this.timer.once(BOX_MS, this, this.showCards);
  }

  private showCards(): void {
    this.beginReading();
    this.timer.clear(this, this.showCards);
    this.clickBox.visible = this.uiSpine.visible = false;
    fadeIn(this.skillList);
  }
}
