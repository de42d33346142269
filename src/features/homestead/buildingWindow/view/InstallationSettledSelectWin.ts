import { component } from '#engine/scene/ClassRegistry';
import { PetModule } from '#features/pet/model/PetModule';
import { PetMsg } from '#features/pet/PetMsg';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { followReconnection } from '#login/account/followReconnection';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, list, title } from '#ui/layout/pieces';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { InstallationDataMgr } from '../../buildings/InstallationDataMgr';
import { InstallationModule } from '../../buildings/InstallationModule';
import { InstallationMsg } from '../../buildings/InstallationMsg';
import { InstallationNetCmd } from '../../buildings/InstallationNetCmd';
import type { InstallationVoData } from '../../buildings/InstallationVoData';
import type { Stations } from '../../buildings/records';
import type { Candidate } from '../../buildings/Staff';
import { dismiss, seekCompanions } from '../staffing';
import { InstallationSettledSelectItem, type StaffCardLook } from './InstallationSettledSelectItem';

const InstallationSettledSelectWinH = bind(CBaseWin, {
  titleTF: title('委任侠客'),
  countTF: label('', { color: Look.fadedInk }),
  list: list(() => InstallationSettledSelectItem, { grid: true, h: 680, gap: 24, pad: 8 }),
  sureBtn: button('确定', { main: true }),
});

/** Chooses all who shall work in a building, and sends them together. */
@component('InstallationSettledSelectWin')
export class InstallationSettledSelectWin extends InstallationSettledSelectWinH {
  private slot: InstallationVoData | undefined;
  private before: Stations = {};
  /** The places as the player has chosen them; nothing has been sent yet. */
  private chosen: Stations = {};

  override regView(): void {
    this.regViewFun(PetModule.ins, PetMsg.ADD_PET, this.redraw);
    this.regViewFun(InstallationModule.ins, InstallationMsg.INSTALLATION_UPDATE_ENTER_LEAVE, this.follow);
    followReconnection(this, this.follow);
  }

  override onInit(): void {
    this.list.renderHandler = (card, index) => {
      const candidate: Candidate = this.list.getItem(index);
      card.setData(candidate, this.lookOf(candidate), () => this.choose(candidate));
    };
  }

  override onShow(slot: InstallationVoData): void {
    this.slot = slot;
    this.before = this.chosen = slot.entryPetIds;
    this.setTap(() => this.send(), this.sureBtn);
    this.redraw();
    this.list.scrollTo(0);
  }

  /**
   * A companion who was sent shortly before may arrive only now: left out of the next order, he would be called back.
   * An order with one who has arrived elsewhere would be refused.
   */
  private follow(): void {
    const { entryPetIds = {} } = this.slot ?? {};
    if (JSON.stringify(entryPetIds) !== JSON.stringify(this.before)) this.before = this.chosen = entryPetIds;
    this.chosen = Object.fromEntries(Object.entries(this.chosen).filter(([, id]) => !this.postElsewhere(id)));
    this.redraw();
  }

  private redraw(): void {
    const { staff, name } = this.slot ?? {};
    if (!staff) return;
    this.countTF.text = `${name}　${Object.keys(this.chosen).length}/${staff.unlockEnterInfos().length}`;
    this.list.array = staff.petList();
  }

  private placeOf(petId: Id): string | undefined {
    return Object.entries(this.chosen).find(([, id]) => isSameId(id, petId))?.[0];
  }

  private postElsewhere(petId: Id): InstallationVoData | undefined {
    const post = InstallationDataMgr.ins.getPetEnterInsVo(petId);
    return post === this.slot ? undefined : post;
  }

  private lookOf({ baseId, pet }: Candidate): StaffCardLook {
    const post = pet && this.postElsewhere(pet.petId);
    return {
      note: pet ? (post?.name ?? '') : '前往招募',
      isCovered: !pet || !!post,
      isTaken: !!post,
      isChosen: !!pet && this.placeOf(pet.petId) !== undefined,
      isSuited: this.slot?.staff.suits(baseId) ?? false,
    };
  }

  private choose({ pet }: Candidate): void {
    const { slot } = this;
    if (!slot) return;
    if (!pet) {
      this.closeSelf();
      seekCompanions();
      return;
    }
    const { petId } = pet;
    const place = this.placeOf(petId);
    if (place !== undefined) {
      const { [Number(place)]: _gone, ...others } = this.chosen;
      this.chosen = others;
    } else if (this.postElsewhere(petId)) {
      ConfirmWin.openTips('该侠客已委任在别处，是否取消该侠客的委任状态', () => dismiss(petId, () => this.redraw()));
    } else {
      const free = slot.staff.checkPetCanEnterIndex(true, this.chosen);
      if (free >= 0) this.chosen = { ...this.chosen, [free]: petId };
    }
    this.redraw();
  }

  /** Sends only what has changed; a place that was left gets nobody. */
  private send(): void {
    const { slot, chosen } = this;
    if (!slot) return;
    const changes = slot.staff.unlockEnterInfos().flatMap(({ index }) => {
      const [before = null, after = null] = [slot.entryPetIds[index], chosen[index]];
      return `${before}` === `${after}` ? [] : [[index, after] as const];
    });
    if (changes.length === 0 || InstallationNetCmd.ins.enter(slot, Object.fromEntries(changes))) this.closeSelf();
  }
}
