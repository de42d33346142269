import { component } from '#engine/scene/ClassRegistry';
import { ImmortalModule } from '#features/immortal/ImmortalModule';
import { ImmortalMsg } from '#features/immortal/ImmortalMsg';
import { PetModule } from '#features/pet/model/PetModule';
import { PetMsg } from '#features/pet/PetMsg';
import { App } from '#framework/App';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { RewardType } from '#model/reward/RewardType';
import { DressView } from './DressView';
import { BUBBLES, type Dress, FRAMES, HEADS } from './dressKinds';

const NOBODY = -1;

/** Heads, frames and bubbles, a tab for each. */
@component('RoleAvatarView')
export class RoleAvatarView extends DressView {
  protected group = HEADS;
  protected readonly rewardTypes = [RewardType.ICON, RewardType.ICON_OUTLINE, RewardType.CHAT_BUBBLE];

  override onInit(): void {
    super.onInit();
    const groups = [HEADS, FRAMES, BUBBLES];
    this.tabBar.array = groups.map(({ name }) => name);
    this.tabBar.selectHandler = (index) => {
      this.group = groups[index] ?? HEADS;
      super.onUpdate();
    };
  }

  /** Companions and immortals bring heads. */
  override regView(): void {
    this.regViewFun(PlayerModule.ins, PlayerMsg.PLAYER_FIGURE_CHANGE, this.refresh);
    this.regViewFun(PetModule.ins, PetMsg.ADD_PET, this.refresh);
    this.regViewFun(ImmortalModule.ins, ImmortalMsg.IMMORTA_MODULE_INFO, this.refresh);
  }

  override onUpdate(): void {
    this.group = HEADS;
    this.tabBar.selectIndex = 0;
    super.onUpdate();
  }

  protected showDress({ row, isOwned, isWorn }: Dress): void {
    const { icon, iconOutLine } = PlayerModule.ins;
    const all: Dress[] = this.dressList.array;
    this.previewImg.visible = this.group === BUBBLES;
    this.previewAvatarBox.visible = this.group !== BUBBLES;
    this.previewAvatarBox.setData(
      NOBODY,
      this.group === HEADS ? row.id : icon,
      this.group === FRAMES ? row.id : iconOutLine,
    );
    this.hasNumTF.text = `已拥有：${all.filter((dress) => dress.isOwned).length}/${all.length}`;
    this.wearBtn.text = isOwned ? (isWorn ? '使用中' : '使用') : '未拥有';
  }

  protected wear({ row, isOwned, isWorn }: Dress): void {
    if (!isOwned) App.tips.toast((this.group === HEADS && row.lockDesc) || `${this.group.name}未拥有`);
    else if (isWorn) App.tips.toast('已穿戴');
    else this.group.wear(row.id);
  }
}
