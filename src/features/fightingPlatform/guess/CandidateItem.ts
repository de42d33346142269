import { BattleUnitType } from '#battle/sim/data/BattleUnitType';
import { lineupArts } from '#battle/view/results/statistics/lineupArts';
import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsSquareItem } from '#features/martialArts/view/cell/MartialArtsSquareItem';
import { MartialArtsDetailWin } from '#features/martialArts/view/MartialArtsDetailWin';
import { StringUtil } from '#framework/StringUtil';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, column, label, repeat, view } from '#ui/layout/pieces';
import type { Contestant } from '../records';

export interface CandidateRow {
  candidate: Contestant;
  /** The player's choice, sent or not. */
  isChosen: boolean;
  /** Whether a guess is taken. */
  isOpen: boolean;
  onChoose(): void;
}

const ART_SCALE = 0.55;
const TEXT_WIDTH = 372;

const CandidateArtH = bind(
  CBaseView,
  { artItem: view(() => MartialArtsSquareItem, { x: 0, y: 0, scale: ART_SCALE }) },
  { w: 44, h: 44 },
);

/** A martial art of a candidate; a tap tells more of it. */
@component('CandidateArt')
class CandidateArt extends CandidateArtH {}

const CandidateItemH = bind(
  CBaseView,
  {
    head: view(() => PlayerHead, { scale: 0.75 }),
    textBox: column(
      { w: TEXT_WIDTH, align: 'start', gap: 2 },
      {
        nameTF: label('', { w: TEXT_WIDTH, align: 'left' }),
        fightTF: label('', { w: TEXT_WIDTH, align: 'left', size: TypeSize.small, color: Look.fadedInk }),
        artBox: repeat(() => CandidateArt, { flow: 'row', w: TEXT_WIDTH, h: 44, gap: 2, justify: 'start' }),
      },
    ),
    selectBtn: button('支持', { w: 104, h: 72 }),
  },
  { flow: 'row', frame: 'card', w: 608, h: 136, gap: 8 },
);

/** A player who may win, with the lineup. */
@component('CandidateItem')
export class CandidateItem extends CandidateItemH {
  private shown: Contestant | undefined;

  setData({ candidate, isChosen, isOpen, onChoose }: CandidateRow): void {
    this.selectBtn.text = isChosen ? '已选' : '支持';
    this.selectBtn.visible = isChosen || isOpen;
    this.selectBtn.gray = isChosen && !isOpen;
    this.setTap(onChoose, this.selectBtn);
    // A choice changes only the marks.
    if (candidate !== this.shown) this.showCandidate(candidate);
    this.shown = candidate;
  }

  private showCandidate({ playerId: id, modelInfo, units }: Contestant): void {
    const { name, fight, icon, iconFragmentId: iconOutLine } = modelInfo;
    const hero = units?.find(({ unitType }) => unitType === BattleUnitType.PLAYER);
    const { main, assist } = lineupArts(hero?.battleMAInfoVos);
    this.head.setAvatar({ id, icon, iconOutLine });
    this.nameTF.text = name;
    this.fightTF.text = `战力 ${StringUtil.num2Wan(fight)}`;
    this.artBox.show([...main, ...assist], ({ artItem }, art) => {
      artItem.dataSource = art;
      artItem.setBattleMAInfoVoData((each) => MartialArtsDetailWin.openUI(undefined, each));
    });
  }
}
