import { Node } from '#engine/scene/Node';
import { SpineChangeSprite } from '#ui/role/SpineChangeSprite';
import { WeaponType } from '#ui/role/WeaponType';
import { SpineComponent } from '#ui/spine/SpineComponent';
import type { Sample } from '../Sample';

/** Two heads with every way of fighting, put together from the parts of one texture. */
export const sample: Sample = async ({ root, login }) => {
  await login();
  const weapons = [WeaponType.jian, WeaponType.dao, WeaponType.qiang, WeaponType.quan];
  const dolls = weapons.flatMap((wuqi, i) =>
    ['tou_1', 'tou_2'].map(async (touName, row) => {
      const figure = new Node().pos((i % 2 ? 1 : -1) * 170, 330 - (row + (i > 1 ? 2 : 0)) * 290).scaleXY(1.3, 1.3);
      root.addChildLast(figure);
      const [back, body, front] = ['back', 'body', 'front'].map((name) => {
        const node = new Node(name);
        figure.addChildLast(node);
        return node.addComponent(SpineComponent);
      }) as [SpineComponent, SpineComponent, SpineComponent];
      const dresser = body.addComponent(SpineChangeSprite);
      dresser.faxing_H = back;
      dresser.faxing_Q = front;
      await dresser.load({
        spine: 'doll_T',
        mat: 'doll_T_material',
        uv: 'doll_T_bu_jin_uv',
        skin: 'doll_T_body_1',
        touName,
        wuqi,
        roleName: '大侠',
      });
      for (const part of [back, body, front]) part.playAni(dresser.getZhiwawaIdleActionName(wuqi), true);
    }),
  );
  await Promise.all(dolls);
};
