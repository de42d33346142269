import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, column, editBox, image, label, row, title, view } from '#ui/layout/pieces';
import { background } from '../../view/loginPieces';
import { CreateRoleFigure } from './CreateRoleFigure';
import { CreateRoleItem } from './CreateRoleItem';

const portrait = () => view(() => CreateRoleItem);

export const CreateRoleSceneH = bind(CBaseScene, {
  bgImg: background(),
  cragImg: image('scenery_crag', { w: 640, h: 352, wcenterX: 0, wcenterY: -312 }),
  figureView: view(() => CreateRoleFigure, { wcenterX: 0, wcenterY: 136 }),
  headTF: title('选择你的江湖', { size: 56, color: Look.ink, stroke: Look.paper, wtop: 40, wleft: 40 }),
  figureTF: label('', { w: 400, size: 28, align: 'left', wtop: 120, wleft: 40, stroke: Look.paper }),
  linkageBox: row(
    { wright: 24, wtop: 192, visible: false },
    { linkageBgImg: image('ui_ribbon', { w: 200, h: 64, stretch: true }), linkageNameTF: label('', { w: 160 }) },
  ),
  itemBox: row(
    { gap: 16, wbottom: 304, wcenterX: 0 },
    { item1: portrait(), item2: portrait(), item3: portrait(), item4: portrait() },
  ),
  actionBox: column(
    { gap: 24, wbottom: 64, wcenterX: 0 },
    {
      nameBox: row(
        { gap: 16 },
        { input: editBox('请输入名称', { w: 360, maxLength: 7 }), randomNameBtn: button('换一个', { w: 144 }) },
      ),
      createBtn: button('踏入江湖', { main: true, w: 400, h: 112, size: 36 }),
    },
  ),
  creatingTF: label('创建角色中...', { wbottom: 96, wcenterX: 0, size: 28, stroke: Look.paper, visible: false }),
});
