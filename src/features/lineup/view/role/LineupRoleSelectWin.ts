import { component } from '#engine/scene/ClassRegistry';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerRoleConfig } from '#model/player/PlayerRoleConfig';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { CBaseWin } from '#ui/base/CBaseWin';
import { LayerType } from '#ui/layers/LayerType';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, image, label, list, richText, title, view } from '#ui/layout/pieces';
import { LineupMgr } from '../../LineupMgr';
import { LineupRoleItem } from './LineupRoleItem';

type EndWait = (role?: PlayerRoleConfig) => void;

const LineupRoleSelectWinH = bind(CBaseWin, {
  titleTF: title('选择角色'),
  figureBox: box(
    { w: 560, h: 280 },
    {
      shadowImg: image('img_shadow', { x: -152, y: -116, w: 176, h: 36 }),
      model: view(() => RoleSpineAni, { x: -152, y: -116, scale: 1.3 }),
      nameTF: label('', { x: -16, y: 56, size: 36, align: 'left' }),
      descHTML: richText('', { x: 128, y: 16, w: 288, anchorY: 1, align: 'left', color: Look.fadedInk }),
    },
  ),
  roleList: list(() => LineupRoleItem, { grid: true, h: 232 }),
  sureBtn: button('确定', { main: true }),
});

/** Lets the player choose one of their roles. */
@component('LineupRoleSelectWin')
export class LineupRoleSelectWin extends LineupRoleSelectWinH {
  private endWait: EndWait | undefined;
  private roles: PlayerRoleConfig[] = [];
  private selected: PlayerRoleConfig | undefined;

  /** The chosen role; nothing when the window was closed, or opened again, without a choice. */
  static override openUI(roleId?: number): Promise<PlayerRoleConfig | undefined> {
    return new Promise((resolve) => LineupRoleSelectWin.openOn(LayerType.UI, roleId, resolve));
  }

  override onOpen(_roleId: number | undefined, endWait: EndWait): void {
    this.endWait?.();
    this.endWait = endWait;
  }

  override onShow(): void {
    this.addClick(this.sureBtn, this.confirm);
    this.roleList.renderHandler = (item, index) => this.showItem(item, this.roleList.getItem(index));
  }

  override onRefresh(roleId?: number): void {
    this.roles = PlayerModule.ins.hadRoles.flatMap((id) => PlayerRoleConfig.get(id) ?? []);
    this.select(this.roles.find(({ id }) => id === roleId) ?? this.roles[0]);
    this.roleList.scrollTo(0);
  }

  override onHide(): void {
    this.endWait?.();
    this.endWait = undefined;
  }

  private showItem(item: LineupRoleItem, role: PlayerRoleConfig): void {
    item.setData(role, () => this.select(role));
    item.setUse(LineupMgr.ins.getRoleInLineup(role.id) > 0);
    item.select(role === this.selected);
  }

  private select(role: PlayerRoleConfig | undefined): void {
    this.selected = role;
    this.roleList.array = this.roles;
    this.nameTF.text = role?.name ?? '';
    this.descHTML.text = role?.activeDesc || '无效果';
    this.model.showRole(role?.id ?? 0);
  }

  private confirm(): void {
    this.endWait?.(this.selected);
    this.closeSelf();
  }
}
