import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { SdkFacade } from '../../channel/SdkFacade';
import { LoginModel } from '../../servers/LoginModel';
import { SuperLoginWinH } from './SuperLoginWin.h';
import { parseSupportLogin } from './supportLogin';

/** Lets support staff enter a server as one of its players, with a record that the server has signed for them. */
@component('SuperLoginWin')
export class SuperLoginWin extends SuperLoginWinH {
  override onInit(): void {
    this.addClick(this.enterBtn, this.enter);
    this.addClick(this.closeBtn, this.closeSelf);
  }

  override onHide(): void {
    this.postTF.text = '';
  }

  private enter(): void {
    const login = parseSupportLogin(this.postTF.text);
    if (typeof login === 'string') {
      App.tips.toast(login);
      return;
    }
    const { server, uid, agent, sign, timestamp } = login;
    SdkFacade.operationConfigVo.uid = uid;
    if (SdkFacade.channelObj) SdkFacade.channelObj.agent = agent;
    LoginModel.ins._vo = { gameSign: sign, timestamp };
    LoginModel.ins.selectServer = server;
    LoginModel.ins.enterGame();
    this.closeSelf();
  }
}
