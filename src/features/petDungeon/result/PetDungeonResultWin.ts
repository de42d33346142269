import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { RewardModel } from '#model/reward/RewardModel';
import { bind, fitList } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { box, button, image, label, list, row, title, view } from '#ui/layout/pieces';
import { SelectCheckItem } from '#ui/widgets/SelectCheckItem';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { QuestionWin } from '#ui/windows/QuestionWin';
import { PetDungeonModule } from '../PetDungeonModule';
import { PetDungeonMsg } from '../PetDungeonMsg';
import { PetDungeonNetCmd } from '../PetDungeonNetCmd';
import { getAutoSelectSetting, wantedKeys } from './autoSelect';
import { PackChoice } from './PackChoice';
import { PetDungeonAutoSelectWin } from './PetDungeonAutoSelectWin';
import { PetDungeonResultRewItem } from './PetDungeonResultRewItem';

const LIST_HEIGHT = 444;

const PetDungeonResultWinH = bind(
  QuestionWin,
  {
    titleTF: title(''),
    levelBox: box(
      { w: 528, h: 248 },
      {
        bgImg: image('', { x: 0, y: 0, w: 528, h: 248, stretch: true }),
        nameTF: label('', { ...ON_PICTURE, x: 0, y: 16, size: TypeSize.title }),
        dayTF: label('', { ...ON_PICTURE, x: 0, y: -32 }),
      },
    ),
    numTF: label('', { color: Look.jade }),
    list: list(() => PetDungeonResultRewItem, { grid: true, gap: 7, w: 528, h: LIST_HEIGHT }),
    settingBox: row({ gap: 16 }, { jumpBtn: view(() => SelectCheckItem), settingTF: label('按偏好选取') }),
    buttonBox: row({ gap: 24 }, { autoBtn: button('一键选取'), sureBtn: button('带走', { main: true }) }),
  },
  // Without a close button: the window ends with the choice of rewards.
  { frame: 'dialog' },
);

/** At the end of a run the player chooses what to keep of its pack. */
@component('PetDungeonResultWin')
export class PetDungeonResultWin extends PetDungeonResultWinH {
  override modalClick = false;
  private choice = new PackChoice([], 0);

  override regView(): void {
    this.regViewFun(PetDungeonModule.ins, PetDungeonMsg.UPDATE_DEPLOY_PET, this.followPet);
  }

  override onShow(isWin: boolean): void {
    const { info, cultivation, shownLevel } = PetDungeonModule.ins;
    this.choice = new PackChoice(info.pack, cultivation.getPackSize());
    this.titleTF.text = isWin ? '满载而归' : '力竭而归';
    this.bgImg.skin = `vista_${shownLevel?.mapId}_528x248`;
    this.nameTF.text = shownLevel?.name ?? '';
    this.dayTF.text = isWin ? '已通关' : `止步第${info.days}天`;
    this.addClick(this.autoBtn, this.fill);
    this.addClick(this.sureBtn, this.askAndSubmit);
    this.jumpBtn.isDefault = false;
    this.jumpBtn.setHandler(this, () => PetDungeonAutoSelectWin.openUI());
    this.redraw();
    fitList(this.node, this.list, LIST_HEIGHT);
  }

  /** The answer to a change of the pet may come only now: another one carries more, or less. */
  private followPet(): void {
    const size = PetDungeonModule.ins.cultivation.getPackSize();
    if (size === this.choice.capacity) return;
    this.choice = new PackChoice(this.choice.pack, size);
    this.redraw();
  }

  private redraw(): void {
    const { pack, chosen, capacity } = this.choice;
    this.numTF.text = `可带走 ${chosen.length}/${capacity}`;
    this.list.array = [...pack.entries()]
      // What this client doesn't know keeps its place in the pack.
      .filter(([, { type }]) => RewardModel.ins.getParserCls(type))
      .map(([index, reward]) => ({
        index,
        reward,
        isChosen: chosen.includes(index),
        onTap: () => this.toggle(index),
      }));
  }

  private toggle(index: number): void {
    if (this.choice.toggle(index)) this.redraw();
    else App.tips.toast('已达最大容量');
  }

  private fill(): void {
    if (this.choice.isFull) {
      App.tips.toast('已达上限');
      return;
    }
    const setting = this.jumpBtn.status ? getAutoSelectSetting() : undefined;
    this.choice.fill(setting && wantedKeys(setting));
    this.redraw();
  }

  private askAndSubmit(): void {
    const { choice } = this;
    if (choice.chosen.length === 0) App.tips.toast('请先选择奖励');
    else if (choice.isFull) this.submit();
    else {
      // A reconnection may empty the choice while the question is open, and an old yes would then lose all.
      ConfirmWin.openTips('还有未选择的奖励，是否确认提交？', () => choice === this.choice && this.submit());
    }
  }

  private submit(): void {
    PetDungeonNetCmd.ins.selectPackReward([...this.choice.chosen]);
    this.closeSelf();
  }
}
