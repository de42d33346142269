import { BattleUnitType } from '#battle/sim/data/BattleUnitType';
import { lineupArts } from '#battle/view/results/statistics/lineupArts';
import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsDeployMgr } from '#features/martialArts/deploy/MartialArtsDeployMgr';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import type { EnemyArt } from '#features/martialArts/model/MartialArtsOutSideVoData';
import { MartialArtsType } from '#features/martialArts/model/MartialArtsType';
import { MartialArtsSquareItem } from '#features/martialArts/view/cell/MartialArtsSquareItem';
import { MartialArtsDetailWin } from '#features/martialArts/view/MartialArtsDetailWin';
import { viewPlayer } from '#features/ranking/ranked';
import { StringUtil } from '#framework/StringUtil';
import { PlayerModule } from '#model/player/PlayerModule';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { box, image, label, repeat, view } from '#ui/layout/pieces';
import type { Contestant } from '../records';

const ART_SCALE = 0.65;

const RaceArtH = bind(
  CBaseView,
  {
    artItem: view(() => MartialArtsSquareItem, { x: 0, y: 0, scale: ART_SCALE }),
    lvTF: label('', { x: 0, y: -16, w: 52, size: TypeSize.small, ...ON_PICTURE }),
  },
  { w: 52, h: 52 },
);

/** A martial art of a lineup with its level; a tap tells more of it. */
@component('RaceArt')
class RaceArt extends RaceArtH {
  show(art: EnemyArt): void {
    this.artItem.dataSource = art;
    this.artItem.setBattleMAInfoVoData((each) => MartialArtsDetailWin.openUI(undefined, each));
    this.lvTF.text = `${art.level ?? 0}`;
  }
}

const ARTS = { flow: 'grid', columns: 5, w: 292, gap: 8 } as const;

const RaceSideH = bind(
  CBaseView,
  {
    figureBox: box(
      { w: 296, h: 296 },
      {
        glowImg: image('ui_guang', { x: 0, y: 0, w: 280, h: 280 }),
        shadowImg: image('img_shadow', { x: 0, y: -120, w: 160, h: 32 }),
        uiRole: view(() => RoleSpineAni, { x: 0, y: -120, scale: 1.35 }),
        unknownTF: label('？', { x: 0, y: 0, size: 96, color: Look.fadedInk }),
        winImg: image('seal_胜', { x: 96, y: 96, w: 72, h: 72 }),
      },
    ),
    nameTF: label('', { w: 280, size: TypeSize.large }),
    fightTF: label('', { w: 280, size: TypeSize.small, color: Look.fadedInk }),
    mainBox: repeat(() => RaceArt, { ...ARTS, h: 52 }),
    assistBox: repeat(() => RaceArt, { ...ARTS, h: 52 }),
  },
  { w: 296, gap: 8 },
);

/** One side of the player's own match, with the lineup. A tap on the figure tells more of the fighter. */
@component('RaceSide')
export class RaceSide extends RaceSideH {
  /** Looks to the left. */
  isTurned = false;

  override onInit(): void {
    if (this.isTurned) this.uiRole.node.scaleX *= -1;
  }

  show({ playerId, modelInfo, units }: Contestant, isWinner: boolean): void {
    const hero = units?.find(({ unitType }) => unitType === BattleUnitType.PLAYER);
    const { main, assist } = lineupArts(hero?.battleMAInfoVos);
    this.showKnown(modelInfo.name, modelInfo.fight, main, assist);
    this.uiRole.showRole(modelInfo.roleId);
    this.winImg.visible = isWinner;
    this.setTap(() => viewPlayer(playerId), this.figureBox);
  }

  /** The player, before there is a match. */
  showOwn(): void {
    const { vo } = PlayerModule.ins;
    const artsOf = (type: MartialArtsType) =>
      MartialArtsDeployMgr.ins
        .deployOnlyIdsToType(type)
        .flatMap((onlyId) => MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId) ?? []);
    const { ZHANG_QUAN, QING_GONG } = MartialArtsType;
    this.showKnown(vo.name, vo.fight, artsOf(ZHANG_QUAN), artsOf(QING_GONG));
    const URL = PlayerModule.ins.getPlayerModelURL();
    this.uiRole.standAs(URL ? { URL } : undefined);
    this.winImg.visible = false;
  }

  showUnknown(): void {
    this.showKnown('？？？', undefined, [], []);
    this.uiRole.visible = this.winImg.visible = false;
  }

  private showKnown(
    name: string,
    fight: number | undefined,
    main: readonly EnemyArt[],
    assist: readonly EnemyArt[],
  ): void {
    this.unknownTF.node.visible = fight === undefined;
    this.shadowImg.visible = this.glowImg.visible = fight !== undefined;
    this.setTap(undefined, this.figureBox);
    this.nameTF.text = name;
    this.fightTF.text = fight === undefined ? '对手尚未揭晓' : `战力 ${StringUtil.num2Wan2(fight)}`;
    this.mainBox.show(main, (item, art) => item.show(art));
    this.assistBox.show(assist, (item, art) => item.show(art));
  }
}
