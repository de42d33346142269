import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { PetModule } from '#features/pet/model/PetModule';
import { PetMsg } from '#features/pet/PetMsg';
import { RequestLock } from '#framework/requests/RequestLock';
import { followReconnection } from '#login/account/followReconnection';
import { GuideMgr } from '#main/guides/GuideMgr';
import { GuideTaskModel } from '#main/guides/GuideTaskModel';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, button, column, image, label, list, progress, row, stack } from '#ui/layout/pieces';
import { itemInSight } from '#ui/list/itemInSight';
import { InstallationDataMgr } from '../../buildings/InstallationDataMgr';
import { InstallationModule } from '../../buildings/InstallationModule';
import { InstallationMsg } from '../../buildings/InstallationMsg';
import type { InstallationVoData } from '../../buildings/InstallationVoData';
import type { Candidate } from '../../buildings/Staff';
import { seekCompanions, send } from '../staffing';
import { starProgress } from '../starProgress';
import { InstallationSettledSelectItem, type StaffCardLook } from './InstallationSettledSelectItem';
import { InstallationSettledStageWin } from './InstallationSettledStageWin';

const InsBuildSystemSettledViewH = bind(
  CBaseView,
  {
    stageRow: backed(
      row(
        { w: 624, h: 88, gap: 16 },
        {
          stageTF: label(' ', { w: 72, size: TypeSize.title, color: Look.cinnabar }),
          textBox: column(
            { gap: 8 },
            {
              speedRow: row(
                { h: 32, gap: 8, live: true },
                {
                  speedIconImg: image('', { w: 36, h: 36 }),
                  speedTF: label('', { color: Look.jade }),
                  addSpeedTF: label('', { size: TypeSize.small, color: Look.fadedInk }),
                },
              ),
              barBox: stack(
                { w: 320, h: 28 },
                {
                  proBar: progress({ x: 0, y: 0, w: 320, h: 28 }),
                  proTF: label('', { x: 0, y: 0, size: TypeSize.small, ...ON_PICTURE }),
                },
              ),
            },
          ),
          stageBtn: button('星阶', { w: 136, h: 72 }),
        },
      ),
      LookPicture.band,
    ),
    list: list(() => InstallationSettledSelectItem, { grid: true, pad: 8 }),
  },
  { w: 640, h: 460, gap: 8 },
);

/** Sends companions to a building. Their stars raise what it yields. */
@component('InsBuildSystemSettledView')
export class InsBuildSystemSettledView extends InsBuildSystemSettledViewH {
  /** Shut for a moment when the chosen one has moved to his new place: the second of two quick taps would hit another. */
  private readonly choice = new RequestLock({ timeoutMs: 400 });
  private slot: InstallationVoData | undefined;
  private hasChosen = false;

  override regView(): void {
    this.regViewFun(PetModule.ins, PetMsg.ADD_PET, this.redraw);
    this.regViewFun(InstallationModule.ins, InstallationMsg.INSTALLATION_UPDATE_ENTER_LEAVE, this.redraw);
    followReconnection(this, this.redraw);
  }

  override onInit(): void {
    this.list.renderHandler = (card, index) => {
      const candidate: Candidate = this.list.getItem(index);
      card.setData(candidate, this.lookOf(candidate), () => this.choose(candidate));
    };
  }

  override onShow(): void {
    this.setTap(() => this.slot && InstallationSettledStageWin.openUI(this.slot), this.stageBtn);
  }

  onUpdate(slot: InstallationVoData): void {
    this.slot = slot;
    this.redraw();
    this.list.scrollTo(0);
    GuideMgr.ins.delayUpDis();
  }

  /** For guides: the first who could come. */
  getItem(): Node | undefined {
    const { slot } = this;
    const isFree = ({ pet }: Candidate) => pet && slot && slot.staff.enterPetIndex(pet.petId) < 0;
    const index = this.list.array.findIndex(isFree);
    return this.list.getCell(index) ?? itemInSight(this.list, index);
  }

  private redraw(): void {
    const { slot } = this;
    if (!slot) return;
    const { value, next, share } = starProgress(slot.staff);
    this.stageTF.text = `${slot.staff.curStageLo()?.stage ?? 0}阶`;
    this.proTF.text = `${value}/${next}`;
    this.proBar.progress = share;
    const thing = slot.baseLo.isResource ? slot.baseLo.reward?.parser : undefined;
    // In a minute, like the output beside it.
    const bonus = slot.baseLo.perMinute(slot.levelLo.rewardAmount * (slot.staff.curStageLo()?.per ?? 0));
    this.speedRow.visible = !!thing;
    this.speedIconImg.skin = thing?.getShowImg(36, 36) ?? '';
    this.speedTF.text = `${slot.addMinuteValue()}/分`;
    this.addSpeedTF.text = `（${thing?.getName()}+${bonus}）`;
    this.list.array = slot.staff.petList();
  }

  private lookOf({ baseId, pet }: Candidate): StaffCardLook {
    const post = pet && InstallationDataMgr.ins.getPetEnterInsVo(pet.petId);
    return {
      note: pet ? (post?.name ?? '') : '前往招募',
      isCovered: !pet || !!post,
      isChosen: !!post,
      isSuited: this.slot?.staff.suits(baseId) ?? false,
    };
  }

  private choose({ pet }: Candidate): void {
    if (this.choice.isLocked) return;
    if (!this.hasChosen) GuideTaskModel.ins.submitTask();
    this.hasChosen = true;
    if (!pet) seekCompanions();
    else if (this.slot) send(this.slot, pet.petId, () => this.choice.hold());
  }
}
