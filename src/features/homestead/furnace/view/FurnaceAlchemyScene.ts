import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { GuideMgr } from '#main/guides/GuideMgr';
import { CBaseScene } from '#ui/base/CBaseScene';
import { backdrop } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { box, closeButton, image, label, medalButton, repeat, spine, view } from '#ui/layout/pieces';
import { loopClip } from '#ui/spine/loopClip';
import { FurnaceModule, SmeltState } from '../FurnaceModule';
import { FurnaceMsg } from '../FurnaceMsg';
import { InstallationElixirVoData } from '../InstallationElixirVoData';
import { FurnaceAlchemyMainView } from './FurnaceAlchemyMainView';
import { FurnaceAlchemyRefineView } from './FurnaceAlchemyRefineView';
import { FurnaceAlchemyRefiningView } from './FurnaceAlchemyRefiningView';
import { FurnaceApprenticeRoleItem } from './FurnaceApprenticeRoleItem';
import { FurnaceRecordWin } from './FurnaceRecordWin';

const LID = { shut: 150, open: 236, ms: 500 } as const;
/** By turns to the left and to the right of the fire. */
const placeOfHelper = (at: number) => (at % 2 ? 1 : -1) * (216 + 48 * Math.floor(at / 2));
const panel = { wcenterX: 0, wbottom: 40 } as const;

const FurnaceAlchemySceneH = bind(CBaseScene, {
  bgImg: backdrop('home_fire_room'),
  nameTF: label('', { wcenterX: 0, wtop: 40, size: TypeSize.title, ...ON_PICTURE }),
  recordBtn: medalButton('记录', { emblem: 'scroll-unfurled', wleft: 24, wtop: 112 }),
  upgradeBtn: medalButton('升级', { emblem: 'upgrade', wright: 24, wtop: 112 }),
  furnaceBox: box(
    { wcenterX: 0, wbottom: 736 },
    {
      lightSpine: spine('fx_home_elixir', { x: 0, y: 150 }),
      potImg: image('home_cauldron', { x: 0, y: 0 }),
      lidImg: image('home_cauldron_lid', { x: 0, y: LID.open }),
      fireSpine: spine('fx_home_fire', { x: 0, y: -176 }),
      helperBox: repeat(() => FurnaceApprenticeRoleItem, { flow: 'box', x: 0, y: -160 }),
    },
  ),
  mainView: view(() => FurnaceAlchemyMainView, panel),
  refineView: view(() => FurnaceAlchemyRefineView, panel),
  refiningView: view(() => FurnaceAlchemyRefiningView, panel),
  closeBtn: closeButton({ wright: 24, wtop: 24 }),
});

/** The fire under the furnace, and what the player does there: choose a recipe, light it, take the elixirs out. */
@component('FurnaceAlchemyScene')
export class FurnaceAlchemyScene extends FurnaceAlchemySceneH {
  override useSceneStack = false;

  override regView(): void {
    this.regViewFun(FurnaceModule.ins, Object.values(FurnaceMsg), this.redraw);
  }

  override onShow(): void {
    this.setTap(() => FurnaceRecordWin.openUI(), this.recordBtn);
    this.setTap(() => this.upgrade(), this.upgradeBtn);
    this.setTap(() => this.closeSelf(), this.closeBtn);
    this.redraw();
  }

  override onHide(): void {
    App.Tween.clearAll(this.lidImg);
    FurnaceModule.ins.clearSelectElixirId();
  }

  private redraw(): void {
    const { elixiSmeltState: state, selectElixirId } = FurnaceModule.ins;
    const build = FurnaceModule.ins.getBuild();
    const isIdle = state === SmeltState.IDLE;
    this.nameTF.text = build ? `${build.name} ${build.level}级` : '';
    this.mainView.visible = isIdle && selectElixirId === undefined;
    this.refineView.visible = isIdle && selectElixirId !== undefined;
    this.refiningView.visible = !isIdle;
    // A cold furnace shows the companions by their places instead.
    this.helperBox.show(this.mainView.visible ? [] : (build?.staff.enterPetInfos() ?? []), (item, petId, at) => {
      // All face the fire.
      item.pos(placeOfHelper(at), 0).scaleXY(at % 2 ? -1 : 1, 1);
      item.setData(petId);
    });
    const isBurning = state === SmeltState.RUNNING;
    loopClip(this.fireSpine, isBurning ? 'fx_home_fire' : undefined, 'loop');
    loopClip(this.lightSpine, state === SmeltState.DONE ? 'fx_home_elixir' : undefined, 'loop');
    App.Tween.to(this.lidImg, { y: isBurning ? LID.shut : LID.open }, LID.ms, 'sineInOut');
    GuideMgr.ins.delayUpDis();
  }

  private upgrade(): void {
    const build = FurnaceModule.ins.getBuild();
    if (build instanceof InstallationElixirVoData) build.upgradClick();
  }
}
