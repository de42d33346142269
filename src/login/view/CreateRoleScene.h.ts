import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, column, editBox, image, label, row, view } from '#ui/layout/pieces';
import { CreateRoleItem } from './CreateRoleItem';

const figure = () => view(() => CreateRoleItem);

export const CreateRoleSceneH = bind(CBaseScene, {
  bgImg: image('', { wcenterX: 0, wcenterY: 0 }),
  headTF: label('选择你的江湖', { size: 36, wtop: 48, wcenterX: 0, stroke: Look.paper }),
  figureTF: label('', { w: 480, size: 28, wtop: 104, wcenterX: 0, stroke: Look.paper }),
  itemBox: row(
    { gap: 16, wbottom: 304, wcenterX: 0 },
    { item1: figure(), item2: figure(), item3: figure(), item4: figure() },
  ),
  actionBox: column(
    { gap: 24, wbottom: 72, wcenterX: 0 },
    {
      nameBox: row(
        { gap: 16 },
        { input: editBox('请输入名称', { w: 360, maxLength: 7 }), randomNameBtn: button('换一个', { w: 144 }) },
      ),
      createBtn: button('踏入江湖', { main: true, w: 320, h: 96, size: 36 }),
    },
  ),
  creatingTF: label('创建角色中...', { wbottom: 112, wcenterX: 0, size: 28, stroke: Look.paper }),
});
