import { CameraMgr } from '#engine/camera/CameraMgr';
import { GameScreen } from '#engine/camera/GameScreen';
import { component } from '#engine/scene/ClassRegistry';
import { BarrageMgr } from '#features/chat/barrage/BarrageMgr';
import { BarrageSettingTips } from '#features/chat/barrage/BarrageSettingTips';
import { GiftCodeWin } from '#features/giftCode/view/GiftCodeWin';
import { CorpsModule } from '#features/guild/CorpsModule';
import { FissionModule } from '#features/invitation/FissionModule';
import { OrderModule } from '#features/payment/OrderModule';
import { OrderMsg } from '#features/payment/OrderMsg';
import { VipCustomerMgr } from '#features/vip/VipCustomerMgr';
import { VipCustomerWin } from '#features/vip/view/VipCustomerWin';
import { App } from '#framework/App';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { MainUIMgr } from '#framework/MainUIMgr';
import { StringUtil } from '#framework/StringUtil';
import { UiId } from '#framework/UiId';
import { UserAgreementTips, UserAgreementType } from '#login/account/view/UserAgreementTips';
import { SdkFacade } from '#login/channel/SdkFacade';
import { LoginModel } from '#login/servers/LoginModel';
import { UpdateNoticeWin } from '#login/servers/view/UpdateNoticeWin';
import { BoundaryModule } from '#main/tasks/realm/BoundaryModule';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { PlayerInfoPanelH } from './PlayerInfoPanel.h';
import { RoleChangeNameTips } from './RoleChangeNameTips';
import { SettingView } from './SettingView';

/** By then the window has stopped growing, and its buttons stand still. */
const SETTLED_MS = 400;

/** The player's own card, and everything that concerns their account. */
@component('PlayerInfoPanel')
export class PlayerInfoPanel extends PlayerInfoPanelH {
  override onInit(): void {
    const { USER_XIEYI, USER_YINSI } = UserAgreementType;
    this.addClick(this.setBtn, () => MainUIMgr.ins.checkFun(UiId.ROLE_SETTING, false) && SettingView.openUI());
    this.addClick(this.changeNameBtn, () => RoleChangeNameTips.openUI());
    this.addClick(this.BarrageSettingBtn, () => TipsMgr.show(this.BarrageSettingBtn, BarrageSettingTips));
    this.addClick(this.informBtn, () => UpdateNoticeWin.newOpenUI());
    this.addClick(this.cdkeyBtn, () => GiftCodeWin.openUI());
    this.addClick(this.userBtn, () => UserAgreementTips.openUI(USER_XIEYI, '用户协议'));
    this.addClick(this.privacyBtn, () => UserAgreementTips.openUIView(USER_YINSI, '隐私政策'));
    this.addClick(this.customerBtn, () => SdkFacade.onlineService());
    this.addClick(this.vipCustomerBtn, () => VipCustomerWin.openUI());
    this.userBtn.visible = this.privacyBtn.visible = SdkFacade.checkFlag(ChannelFlag.USERAGREE_ON);
    this.customerBtn.visible = SdkFacade.checkFlag(ChannelFlag.ONLINE_SERVICE_ON);
    this.gameClubBtn.visible = SdkFacade.checkFlag(ChannelFlag.FISSION_ON) && PlatformInfo.onMiniGame;
  }

  override regView(): void {
    const { PLAYER_NAME_CHANGE, PLAYER_FIGURE_CHANGE, PLAYER_FIGHT_CHANGE } = PlayerMsg;
    this.regViewFun(PlayerModule.ins, [PLAYER_NAME_CHANGE, PLAYER_FIGURE_CHANGE, PLAYER_FIGHT_CHANGE], this.refresh);
    this.regViewFun(OrderModule.ins, OrderMsg.MONEY_CHANGE, this.refresh);
  }

  override onHide(): void {
    this.onHideView();
  }

  onUpdate(): void {
    this.refresh();
    if (this.gameClubBtn.visible) this.timer.once(SETTLED_MS, this, this.coverGameClubBtn);
  }

  onHideView(): void {
    this.timer.clear(this, this.coverGameClubBtn);
    FissionModule.ins.destroyGameClubBtn();
  }

  private refresh(): void {
    const player = PlayerModule.ins;
    this.moduleBox.showRole(player.vo.role);
    this.nameTxt.text = player.name;
    this.fightTxt.text = StringUtil.num2Wan(player.fight);
    this.boundaryTxt.text = `境界：${BoundaryModule.ins.currentBoundaryConfig?.name ?? ''}`;
    this.cropsNameTxt.text = `帮派：${CorpsModule.ins.corpsName}`;
    this.serverTxt.text = `区服：${player.serverName(player.id) || '未知'}`;
    this.idTxt.text = `编号：${player.shortId}`;
    this.areaTxt.visible = !SdkFacade.checkFlag(ChannelFlag.SH_ON);
    this.areaTxt.text = `属地:${LoginModel.ins.vo?.ipAddress ?? '未知'}`;
    this.versionTxt.text = `版本 ${App.config.getVersion()}`;
    this.BarrageSettingBtn.visible = BarrageMgr.ins.isOpen;
    this.vipCustomerBtn.visible = VipCustomerMgr.ins.isPopFace();
  }

  /** The host lays a button of its own over ours. */
  private coverGameClubBtn(): void {
    const { node, w, h } = this.gameClubBtn;
    const onPage = (x: number, y: number) => {
      const world = node.localToWorld({ x, y });
      return GameScreen.toPage(CameraMgr.getCamera(node.layer)?.worldToScreen(world) ?? world);
    };
    const [from, to] = [onPage(-w / 2, h / 2), onPage(w / 2, -h / 2)];
    FissionModule.ins.createGameClubBtn(from.x, from.y, to.x - from.x, to.y - from.y);
  }
}
