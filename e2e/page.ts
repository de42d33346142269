import { pageGlobals } from '#engine/host/HostPage';
import { connectPage } from '#engine/input/connectPage';
import { startScreen } from '#engine/render/startScreen';
import { Director } from '#engine/scene/Director';
import { App } from '#framework/App';
import { createFirstScene } from '#framework/launch/firstScene';
import { GameLaunch } from '#framework/launch/GameLaunch';
import { LaunchHooks } from '#framework/launch/LaunchHooks';
import { SdkFacade } from '#login/channel/SdkFacade';
import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import { LoginHooks } from '#login/LoginHooks';
import { FontMgr } from '#ui/text/FontMgr';
import { registerContributions } from '../src/contributions';
import { FigurePage } from './FigurePage';
import { HandClock } from './HandClock';
import type { SampleFile } from './Sample';
import { SamplePage } from './SamplePage';
import { ShotPlayer } from './ShotPlayer';

const query = new URLSearchParams(location.search);
pageGlobals.appIdName = query.get('gameid') ?? 'local';
SdkFacade.operationConfigVo.uid = query.get('user') ?? '';
const clock = new HandClock();
const startLogin = query.has('play') ? null : await startWithoutPlayer();
if (!startLogin) await import('../src/client');
await App.root.launched;
const samplePage = new SamplePage(import.meta.glob<SampleFile>('./samples/*.ts'), clock, startLogin);
window.shotPlayer = new ShotPlayer(samplePage, clock);
window.figurePage = new FigurePage(clock);
window.samplePage = samplePage;

/** A sample needs every service of the client but no player. Returns what starts the login. */
async function startWithoutPlayer(): Promise<() => void> {
  registerContributions();
  const { startLogin } = LaunchHooks;
  LaunchHooks.openSplash = LaunchHooks.startLogin = null;
  connectPage(await startScreen(document.body));
  clock.takeOver();
  const scene = createFirstScene();
  Director.ins.runScene(scene);
  await clock.during(scene.getComponent(GameLaunch)?.launched, 'the launch');
  const loadTitles = async () => (await FontMgr.init()).loadSigns(FontMgr.WINDOWS_NAME);
  await Promise.all([loadTitles(), LoginHooks.loadGame?.()]);
  // The debug button would lie over every picture.
  EnterGameSteps.fill({ openDebugButton: () => {} });
  App.gui.camera.clearColor = '#f3ead8';
  return startLogin as () => void;
}
