import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CommonFlyEffect } from '#model/fly/CommonFlyEffect';
import { FlyTargetType } from '#model/fly/flyTypes';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { backed, box, closeButton, column, list, medalButton, row, view } from '#ui/layout/pieces';
import { PetDungeonSkillBuffListWin } from '../choice/PetDungeonSkillBuffListWin';
import type { WalkPage } from '../map/PetDungeonMapMovementManager';
import { PetDungeonModule } from '../PetDungeonModule';
import { PetDungeonMsg } from '../PetDungeonMsg';
import type { LogLine } from '../run/eventTexts';
import { PetDungeonBackpackWin } from './PetDungeonBackpackWin';
import { PetDungeonEventBtnView } from './PetDungeonEventBtnView';
import { PetDungeonExplorelevelProgressItem } from './PetDungeonExplorelevelProgressItem';
import { PetDungeonRecordItem } from './PetDungeonRecordItem';
import { PetDungeonScene } from './PetDungeonScene';
import { RunValuesView } from './RunValuesView';

/** How much of the ground is seen: from the middle of the screen down to the log. */
const GROUND = 168;
const GAP = 12;
const SCROLL_SECONDS = 0.2;

const PetDungeonExploreViewH = bind(
  CBaseView,
  {
    skyBox: column(
      { grow: true, fill: true, pad: [24, 0, 0, 0] },
      {
        valuesView: view(() => RunValuesView),
        levelItem: view(() => PetDungeonExplorelevelProgressItem),
      },
    ),
    groundBox: column(
      { grow: true, fill: true, gap: 0, pad: [GROUND, 0, 0, 0] },
      {
        logBox: backed(
          column(
            { grow: true, fill: true, pad: [36, 44, 36, 44], gap: 8 },
            {
              list: list(() => PetDungeonRecordItem, { gap: GAP }),
              btnBox: row(
                { h: 128, gap: 16 },
                {
                  closeBtn: closeButton(),
                  btnContentView: view(() => PetDungeonEventBtnView),
                  addendumBtn: medalButton('神通', { emblem: 'scroll-unfurled', isOnPaper: true }),
                  backpackBtn: medalButton('背包', { emblem: 'swap-bag', isOnPaper: true }),
                },
              ),
            },
          ),
          LookPicture.window,
        ),
      },
    ),
    /** Rewards fly from here, the hero's feet. */
    flyBox: box({ x: 60, y: -60 }),
    ruler: view(() => PetDungeonRecordItem, { x: 0, y: 0, visible: false }),
  },
  { w: 720, h: 1280, gap: 0 },
);

/** Over the walk: the day, how the pet is, what has happened, and the next thing to do. */
@component('PetDungeonExploreView')
export class PetDungeonExploreView extends PetDungeonExploreViewH implements WalkPage {
  private readonly heights = new WeakMap<LogLine, number>();

  override onInit(): void {
    this.list.sizeHandler = (rect, index) => {
      rect.height = this.heightOf(this.list.getItem(index));
    };
  }

  override regView(): void {
    const model = PetDungeonModule.ins;
    this.regViewFun(model, PetDungeonMsg.EVENT_RECORD_CHANGE, this.followLog);
    this.regViewFun(model, PetDungeonMsg.UPDATE_DAYS, this.showDay);
  }

  override onShow(): void {
    this.addClick(this.closeBtn, () => App.gui.getUI(PetDungeonScene)?.showEnterView());
    this.addClick(this.backpackBtn, () => PetDungeonBackpackWin.openUI());
    this.addClick(this.addendumBtn, () => PetDungeonSkillBuffListWin.openUI());
    CommonFlyEffect.setTarget(FlyTargetType.PET_DUNGEON_REWATD, this.backpackBtn);
    this.levelItem.updateView();
    this.updateBtn(true);
    this.list.array = PetDungeonModule.ins.run.eventRecord;
    // Waits until the list has the height that the screen leaves it.
    this.timer.frameOnce(2, this, () => this.list.scrollToBottom(null));
  }

  updateBtn(atOnce = false): void {
    this.btnContentView.updateBtn(atOnce);
  }

  private showDay(): void {
    this.levelItem.updateDay();
  }

  private followLog(): void {
    const { eventRecord } = PetDungeonModule.ins.run;
    const added = eventRecord.length - this.list.array.length;
    this.list.array = eventRecord;
    this.list.scrollToBottom(Math.max(1, added) * SCROLL_SECONDS);
  }

  private heightOf(line: LogLine): number {
    const height = this.heights.get(line) ?? this.ruler.measure(line);
    this.heights.set(line, height);
    return height;
  }
}
