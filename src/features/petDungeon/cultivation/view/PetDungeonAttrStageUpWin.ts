import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { AttrImgKind, AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrSums, AttrValue } from '#model/attribute/AttrValue';
import { attrChanges } from '#model/attribute/attrChanges';
import { AttrChangeList } from '#model/attribute/view/AttrChangeList';
import { PlayerModule } from '#model/player/PlayerModule';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { drawStep, STEP_SIZE, stepBadges } from '#model/quality/growthPieces';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { box, image, title, view } from '#ui/layout/pieces';
import { type NewStage, UnlockedShow } from './UnlockedShow';

const PetDungeonAttrStageUpWinH = bind(CBaseWin, {
  titleTF: title('默契升阶'),
  figureBox: box(
    { w: 560, h: 256 },
    {
      groundImg: image('art_spot_4', { x: 0, y: 0, w: 560, h: 256 }),
      uiRole: view(() => RoleSpineAni, { x: 0, y: -104 }),
    },
  ),
  stepBox: box(STEP_SIZE, stepBadges()),
  attrBox: view(() => AttrChangeList),
});

/** Hero and pet know each other better: what that has changed. */
@component('PetDungeonAttrStageUpWin')
export class PetDungeonAttrStageUpWin extends PetDungeonAttrStageUpWinH {
  override onShow({ preStageLo, curStageLo, preAttrs, curAttrs }: NewStage): void {
    App.audio.playEffect('zhaoshi_fuse');
    this.uiRole.standAs({ URL: PlayerModule.ins.getPlayerModelURL() ?? '' });
    drawStep(this, preStageLo?.stageName ?? `${curStageLo.stage - 1}阶`, curStageLo.stageName);
    const [old, present] = [valuesOf(preAttrs), valuesOf(curAttrs)];
    const types = [...new Set([...old, ...present].map(({ type }) => type))];
    this.attrBox.array = attrChanges(old, present).map((change, index) => ({
      ...change,
      icon: AttributeMgr.getProImg(types[index] ?? '', AttrImgKind.PET_DUNGEON_UNIT) ?? '',
    }));
    fitView(this.node);
  }

  override onHide(): void {
    UnlockedShow.ins.next();
  }
}

const valuesOf = (sums: AttrSums): AttrValue[] => Object.entries(sums).map(([type, value]) => ({ type, value }));
