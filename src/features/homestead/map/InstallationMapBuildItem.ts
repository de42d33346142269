import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { PetModule } from '#features/pet/model/PetModule';
import { CommonFlyEffect } from '#model/fly/CommonFlyEffect';
import { CommonFlyEffectData } from '#model/fly/CommonFlyEffectData';
import { FlyRewardTag } from '#model/fly/flyTypes';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardSO } from '#model/reward/RewardSO';
import { createView } from '#ui/layout/bind';
import { loopClip } from '#ui/spine/loopClip';
import { playOnce } from '#ui/spine/playOnce';
import { UIUtil } from '#ui/UIUtil';
import { TouchScaleComp } from '#ui/widgets/TouchScaleComp';
import { BuildingState } from '../buildings/buildingStates';
import { InstallationModule } from '../buildings/InstallationModule';
import { InstallationMsg } from '../buildings/InstallationMsg';
import type { InstallationVoData } from '../buildings/InstallationVoData';
import { PlantScene } from '../plant/view/PlantScene';
import { InstallationMapBuildItemH } from './InstallationMapBuildItem.h';
import { InstallationRewardPopItem } from './InstallationRewardPopItem';
import type { MapPlace } from './mapPlaces';
import { Stroll } from './Stroll';
import type { BuildingStateItem } from './state/BuildingStateItem';

const WORKS = 'fx_xiujianzhong';
const SMOKE = 'fx_home_smoke';
const FINISHED = 'fx_xiujianwancheng';
const WORKING: readonly BuildingState[] = [BuildingState.UNDER_CONSTRUCTION, BuildingState.UPGRADING];
const POP_FRAMES = 10;
const POP_SHIFT = 44;

/** One building on the map. Its picture shows how far the slot of its place has grown. */
@component('InstallationMapBuildItem')
export class InstallationMapBuildItem extends InstallationMapBuildItemH {
  place!: MapPlace;
  /** Made for it by the map, which keeps the signs of all buildings above the trees. */
  stateItem!: BuildingStateItem;
  /** The building is about to be unveiled: until then it looks as before. */
  private isCelebrating = false;
  private readonly waitingRewards: BaseRewardParser[] = [];
  private readonly restingPops: InstallationRewardPopItem[] = [];
  private isPopping = false;

  get slot(): InstallationVoData | undefined {
    return InstallationModule.ins.getPositionVoData(this.place);
  }

  override regView(): void {
    const { INSTALLATION_UPDATE_LEVEL, INSTALLATION_UPDATE_ENTER_LEAVE, INSTALLATION_RECONNECT } = InstallationMsg;
    const changes = [INSTALLATION_UPDATE_LEVEL, INSTALLATION_UPDATE_ENTER_LEAVE, INSTALLATION_RECONNECT];
    this.regViewFun(InstallationModule.ins, changes, this.updateView);
  }

  override onInit(): void {
    this.sightBox.addComponent(TouchScaleComp);
    this.workerSpine.addComponent(Stroll).figure = this.workerSpine;
  }

  override onShow(): void {
    this.setTap(() => this.open(), this.clickBox);
    this.stateItem.onOrder = () => this.open();
    this.updateView();
  }

  override onHide(): void {
    this.isCelebrating = this.isPopping = false;
    this.waitingRewards.length = 0;
    this.buildingSpine.visible = this.buildedSpine.visible = false;
  }

  private open(): void {
    PlantScene.closeUI();
    this.slot?.buildIconClick();
  }

  /** For guides. */
  getClickBox(): Node {
    return this.clickBox;
  }

  updateView(): void {
    if (this.isCelebrating) return;
    const { slot } = this;
    this.sightBox.visible = !!slot;
    this.stateItem.initData(slot);
    if (!slot) return;
    this.showHouse(slot);
    const isAtWork = WORKING.includes(slot.getState());
    loopClip(this.buildingSpine, isAtWork ? WORKS : undefined, 'loop');
  }

  /** A new building is unveiled; `onEnd` also when it has been left meanwhile. */
  buildCom(onEnd: () => void): void {
    this.isCelebrating = true;
    this.stateItem.initData(undefined);
    void playOnce(this.buildingSpine, WORKS, 'loop', () => this.unveil(onEnd));
  }

  /** A building has reached its next level. */
  upgradCom(onEnd: () => void): void {
    this.isCelebrating = true;
    this.buildingSpine.visible = false;
    this.unveil(onEnd);
  }

  /** Lets rewards rise out of the building, one after the other. */
  pushReward(rewards: readonly RewardRecord[]): void {
    this.waitingRewards.push(...rewards.flatMap((reward) => new RewardSO(reward).parser ?? []));
    if (!this.isPopping) this.popNext();
  }

  /** Lets rewards fly to where the homestead keeps them. */
  drawReward(rewards: readonly RewardRecord[]): void {
    const tagged = rewards.map((reward) => ({ ...reward, meta: FlyRewardTag.__INSTALLATION_FLY_REWARD_TAG }));
    void CommonFlyEffect.Play(CommonFlyEffectData.create(tagged, this.clickBox));
  }

  private unveil(onEnd: () => void): void {
    if (this.slot) this.showHouse(this.slot);
    void playOnce(this.buildedSpine, FINISHED, 'animation', () => {
      this.isCelebrating = false;
      this.updateView();
      onEnd();
    });
  }

  private showHouse(slot: InstallationVoData): void {
    this.buildImg.skin = pictureOf(slot);
    const worker = slot.isBuildComplete() ? PetModule.ins.getPet(slot.staff.maxValuePetOnlyId()) : undefined;
    this.workerSpine.visible = !!worker;
    const { chimney } = this.place;
    if (chimney) this.smokeSpine.pos(chimney.x, chimney.y);
    loopClip(this.smokeSpine, chimney && slot.isBuildComplete() ? SMOKE : undefined, 'loop');
    void this.workerSpine.initByUrl(worker?.modelURL ?? '');
  }

  private popNext(): void {
    const reward = this.waitingRewards.shift();
    this.isPopping = !!reward;
    if (!reward) return;
    this.timer.frameOnce(POP_FRAMES, this, this.popNext);
    const pop = this.restingPops.pop() ?? createView(InstallationRewardPopItem);
    // Two rewards in a row rise beside each other.
    this.addChild(pop.pos(this.waitingRewards.length % 2 ? -POP_SHIFT : POP_SHIFT, 0));
    UIUtil.changeUILayer(pop.node, this.node.layer);
    pop.show(reward, () => {
      pop.removeSelf();
      this.restingPops.push(pop);
    });
  }
}

/** What is not bought yet is an old foundation, what is being built a scaffold. */
function pictureOf(slot: InstallationVoData): string {
  if (slot.isBuildComplete()) return slot.levelLo.buildIcon;
  return slot.isUnlock() ? 'home_works' : 'home_plot';
}
