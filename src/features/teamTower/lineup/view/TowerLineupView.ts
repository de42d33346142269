import { TouchInput } from '#engine/input/TouchInput';
import { component } from '#engine/scene/ClassRegistry';
import { SMALL_CARD_SIZE } from '#features/martialArts/view/cell/cardFace';
import type { TeamMember } from '#features/team/TeamVo';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, list, repeat, tabs, view } from '#ui/layout/pieces';
import type { TowerArt } from '../../records';
import { canUp, isLineup, MAIN } from '../lineupRules';
import { TeamTowerLineupModel } from '../TeamTowerLineupModel';
import { TeamTowerMartialSelectItem } from './TeamTowerMartialSelectItem';

const ASSIST_SLOTS = [6, 7, 8, 9];

const TowerFighterH = bind(
  CBaseView,
  {
    avatar: view(() => PlayerHead, { x: 0, y: 16, scale: 0.9 }),
    nameTF: label('', { x: 0, y: -52, w: 184, size: TypeSize.small }),
    sealImg: image('seal_上阵', { x: 48, y: 48, w: 48, h: 48 }),
  },
  { w: 192, h: 136 },
);

/** A member, and whether he takes the field. */
@component('TowerFighter')
class TowerFighter extends TowerFighterH {
  show({ id, player, name }: TeamMember, isFielded: boolean): void {
    this.avatar.setAvatar(player);
    this.nameTF.text = name;
    this.sealImg.visible = isFielded;
    this.avatar.useClick = false;
    this.setTap(() => TeamTowerLineupModel.ins.changeMember(id));
  }
}

const TeamTowerSlotItemH = bind(
  CBaseView,
  {
    groundImg: image(LookPicture.card, { x: 0, y: 0, ...SMALL_CARD_SIZE, stretch: true }),
    hintTF: label('', { x: 0, y: 0, w: 104, color: Look.fadedInk }),
    artCard: view(() => TeamTowerMartialSelectItem, { x: 0, y: 0 }),
  },
  SMALL_CARD_SIZE,
);

@component('TeamTowerSlotItem')
class TeamTowerSlotItem extends TeamTowerSlotItemH {
  show(slot: number): void {
    const { ins } = TeamTowerLineupModel;
    const entry = ins.getMartial(slot);
    this.hintTF.text = slot === 6 ? '轻功' : slot > 6 ? '心法' : '主攻';
    this.artCard.visible = !!entry;
    if (!entry) return;
    const { playerId, battleMAInfo } = entry;
    this.artCard.show(battleMAInfo, false, false, () => ins.takeDown(playerId, battleMAInfo.id));
  }
}

const TowerLineupViewH = bind(
  CBaseView,
  {
    fighterTF: label('点击头像，选择出战的队员', { size: TypeSize.small, color: Look.fadedInk }),
    memberBox: repeat(() => TowerFighter, { flow: 'row', w: 640, h: 136, gap: 16 }),
    slotBox: repeat(() => TeamTowerSlotItem, { flow: 'row', w: 640, h: 168, gap: 8 }),
    ownerBar: tabs(['', '', '']),
    cardList: list(() => TeamTowerMartialSelectItem, { grid: true, empty: '没有可上阵的功法' }),
  },
  { w: 640, h: 976, gap: 12 },
);

/** The slots of a kind, and below them what each member could bring. */
@component('TowerLineupView')
export class TowerLineupView extends TowerLineupViewH {
  private isMain = true;
  private ownerId: TeamMember['id'] | undefined;

  override onInit(): void {
    this.ownerBar.selectHandler = (index) => {
      this.ownerId = TeamTowerLineupModel.ins.members[index]?.id;
      this.showCards();
      this.cardList.scrollTo(0);
    };
    this.cardList.renderHandler = (card) => this.showCard(card, card.dataSource as TowerArt);
  }

  override regView(): void {
    this.regViewFun(TeamTowerLineupModel.ins, TeamTowerLineupModel.CHANGE_LINEUP, this.draw);
  }

  onUpdate(isMain: boolean): void {
    this.isMain = isMain;
    this.draw();
  }

  private draw(): void {
    const { members, currentPlayer } = TeamTowerLineupModel.ins;
    this.memberBox.show(members, (head, member) => head.show(member, member.id === currentPlayer?.id));
    this.slotBox.show(this.isMain ? [...MAIN.slots] : ASSIST_SLOTS, (item, slot) => item.show(slot));
    const owner = Math.max(
      0,
      members.findIndex(({ id }) => id === this.ownerId),
    );
    this.ownerId = members[owner]?.id;
    this.ownerBar.array = members.map(({ name }) => name);
    this.ownerBar.selectIndex = owner;
    this.showCards();
  }

  private showCards(): void {
    const { ownerId } = this;
    this.cardList.array = ownerId === undefined ? [] : TeamTowerLineupModel.ins.artsOf(ownerId, this.isMain);
  }

  private showCard(card: TeamTowerMartialSelectItem, art: TowerArt): void {
    const { ins } = TeamTowerLineupModel;
    const { ownerId } = this;
    if (ownerId === undefined) return;
    const isChosen = isLineup(ins.entries, ownerId, art.id);
    const isClosed = !isChosen && !!canUp(ins.entries, ownerId, art.baseId);
    card.show(art, isChosen, isClosed, () => {
      // Cards in the lineup come first, so another one lies under the finger now.
      TouchInput.ins.dropSecondTap();
      ins.toggle(ownerId, art);
    });
  }
}
