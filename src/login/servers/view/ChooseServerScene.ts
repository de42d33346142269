import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { CacheClearHelper } from '#framework/device/CacheClearHelper';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { openLicencePage, showLicence } from '../../account/view/licenceText';
import { SuperLoginWin } from '../../account/view/SuperLoginWin';
import { UserAgreementTips, UserAgreementType } from '../../account/view/UserAgreementTips';
import { SdkFacade } from '../../channel/SdkFacade';
import { layPaper, showLoginBackground } from '../../view/loginBackground';
import { ChooseServerMsg } from '../ChooseServerMsg';
import { LoginModel } from '../LoginModel';
import { ChooseServerSceneH } from './ChooseServerScene.h';
import { ServerListWin } from './ServerListWin';
import { ServerTitleConfig } from './ServerTitleConfig';
import { statePicture } from './serverLook';
import { UpdateNoticeWin } from './UpdateNoticeWin';

const ENTER_PAUSE_MS = 5000;
const NEVER = Number.NEGATIVE_INFINITY;
/** The notice opens after this time, so that the player sees the painting first. */
const NOTICE_AFTER_MS = 1500;
const LOOK_AGAIN_MS = 200;
/** This many presses on the hidden button open the support login. */
const SUPPORT_PRESSES = 15;
const PLAIN_PLATE = 'img_dl_fwq';
/** The picture for the age from which the game may be played, by age. Other ages than 12 have none of their own. */
const AGE_PICTURES: Readonly<Record<number, string>> = { 12: 'img_dl_slts_12' };
const PLAIN_AGE_PICTURE = 'img_dl_slts';

/** Shows the chosen server, lets the player take another one, and enters it. */
@component('ChooseServerScene')
export class ChooseServerScene extends ChooseServerSceneH {
  override SOUND = 'zhucheng';
  private _isAgree = true;
  private clickTime = NEVER;
  private _clickNum = 0;

  static override openUI(): void {
    ServerTitleConfig.ins.initData();
    super.openUI();
  }

  override onInit(): void {
    layPaper(this);
    this.addClick(this.chooseBtn, this.chooseServer);
    this.addClick(this.enterBtn, this.enter);
    this.addClick(this.postBtn, () => UpdateNoticeWin.newOpenUI());
    this.addClick(this.superloginBtn, this.countPress);
    this.addClick(this.agreeBtn, this.switchAgreement);
    this.addClick(this.userAgreeTF, () => UserAgreementTips.openUI(UserAgreementType.USER_XIEYI, '用户协议'));
    this.addClick(this.yinsiTF, () => UserAgreementTips.openUIView(UserAgreementType.USER_YINSI, '隐私政策'));
    this.addClick(this.ageTipBtn, () => UserAgreementTips.openUIView(UserAgreementType.USER_AGETIP, '适龄提示'));
    this.addClick(this.customerBtn, () => SdkFacade.onlineService());
    this.addClick(this.cacheBtn, () => CacheClearHelper.ins.clearCacheAlert());
    this.addClick(this.copsHtml, openLicencePage);
  }

  override regView(): void {
    this.regViewFun(LoginModel.ins, ChooseServerMsg.CHOOSE_SERVER_CHANGE, this.showServer);
    this.regViewFun(LoginModel.ins, ChooseServerMsg.INIT_SERVER_INFO, this.showNewList);
    this.regViewFun(LoginModel.ins, ChooseServerMsg.SERVER_INFO_UPDATE, this.showServer);
    this.regViewFun(LoginModel.ins, ChooseServerMsg.ENTERING_CHANGE, this.showEntering);
    this.regViewFun(ServerTitleConfig.ins, ServerTitleConfig.SERVER_TITLE_UPDATA, this.showServer);
  }

  override onShow(): void {
    this.showEntering();
    void showLoginBackground(this.bgImg);
    this.swordsmanBox.visible = !SdkFacade.channelObj?.customLoginUrl;
    this.showLogo();
    this.ageImg.skin = AGE_PICTURES[SdkFacade.channelObj?.cadpa ?? 0] ?? PLAIN_AGE_PICTURE;
    showLicence(this.copsHtml);
    this.vTF.text = `版本 ${App.config.getVersion()}`;
    this.showServer();
    this._isAgree =
      SdkFacade.checkFlag(ChannelFlag.AGREE_CHOOSE_XIANYI_YINSI_ON) ||
      (SdkFacade.checkFlag(ChannelFlag.STORAGE_AGREE_ON) &&
        App.storage.getBoolean(ChannelFlag.STORAGE_AGREE_ON, false));
    this.showAgreement();
    this.customerBtn.visible = SdkFacade.checkFlag(ChannelFlag.ONLINE_SERVICE_ON);
    this.cacheBtn.visible = SdkFacade.checkFlag(ChannelFlag.GAME_REPAIR_ON);
    this.timer.once(NOTICE_AFTER_MS, this, this.showNotice);
    // A mark for measurements by the bench or in a phone's timeline.
    performance.mark('choice');
  }

  override onHide(): void {
    // The picture is given back but not dropped, as the next scene shows the same.
    this.bgImg.skin = '';
  }

  /** Opens the notice, but not over the server list, nor when the player is entering already. */
  private showNotice(): void {
    if (ServerListWin.showing()) this.timer.once(LOOK_AGAIN_MS, this, this.showNotice);
    else if (!LoginModel.ins.isEntering) UpdateNoticeWin.openUI();
  }

  private showLogo(): void {
    const logo = SdkFacade.channelObj?.customLogoUrl;
    this.logoImg.visible = !!logo;
    this.gameNameTF.visible = !logo;
    if (logo) this.logoImg.skin = logo;
  }

  private showServer(): void {
    // The pause between two presses ends when another server or a new state of this one is shown.
    this.clickTime = NEVER;
    const server = LoginModel.ins.selectServer;
    this.serverNameTF.text = server?.name ?? (LoginModel.ins.vo ? '维护中' : '未连上服务器');
    const picture = statePicture(server?.states);
    this.hotImg.visible = !!server;
    if (picture) this.hotImg.skin = picture;
    this.serverNameDiImg.skin = ServerTitleConfig.ins.getLo(server?.titleStyleId)?.viewDiIcon ?? PLAIN_PLATE;
  }

  private showNewList(): void {
    this.showServer();
    this.timer.once(NOTICE_AFTER_MS, this, this.showNotice);
  }

  private showEntering(): void {
    const { isEntering } = LoginModel.ins;
    this.waitBox.visible = isEntering;
    this.enterBtn.visible = !isEntering;
    // A notice that opens at the moment of the press would stay open behind the comic.
    if (isEntering) App.gui.closeUI(UpdateNoticeWin);
    // The player may press again at once when the server could not be entered.
    if (!isEntering) this.clickTime = NEVER;
  }

  /** Whether the player still has to agree to the channel's terms. */
  private get lacksAgreement(): boolean {
    return SdkFacade.checkFlag(ChannelFlag.USERAGREE_ON) && !this._isAgree;
  }

  private showAgreement(): void {
    const texts = SdkFacade.channelObj?.userUrl;
    this.enterBtnWarpBox.visible = SdkFacade.checkFlag(ChannelFlag.USERAGREE_ON);
    this.yinsiBox.visible = !!texts?.[UserAgreementType.USER_XIEYI] && !!texts[UserAgreementType.USER_YINSI];
    this.gouImg.visible = this._isAgree;
    this.enterBtn.gray = this.lacksAgreement;
  }

  private chooseServer(): void {
    if (LoginModel.ins.checkCanEnterByVersion()) ServerListWin.openUI();
  }

  private enter(): void {
    if (this.lacksAgreement) {
      App.tips.toast('请同意用户协议!');
      return;
    }
    const now = hostSources.steady();
    if (now - this.clickTime < ENTER_PAUSE_MS) return;
    this.clickTime = now;
    const model = LoginModel.ins;
    if (!model.checkCanEnterByVersion()) return;
    if (!model.selectServer || model.selectServer.states === 'MAINTENANCE') {
      model.getServerInfoC2S();
      App.tips.toast(model.vo ? '游戏维护中,请留意公告~' : '没有连上服务器，请检查网络');
      return;
    }
    model.enterGame();
  }

  private switchAgreement(): void {
    this._isAgree = !this._isAgree;
    App.storage.set(ChannelFlag.STORAGE_AGREE_ON, this._isAgree, false);
    this.showAgreement();
  }

  private countPress(): void {
    this._clickNum++;
    if (this._clickNum >= SUPPORT_PRESSES) SuperLoginWin.openUI();
  }
}
