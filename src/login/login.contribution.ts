import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { HostPage } from '#engine/host/HostPage';
import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { HotUpdateMgr } from '#framework/launch/HotUpdateMgr';
import { LaunchHooks } from '#framework/launch/LaunchHooks';
import { FileParcel } from '#framework/loader/FileParcel';
import { TinyFileMgr } from '#framework/loader/TinyFileMgr';
import { WordFilter } from '#framework/words/WordFilter';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { AutoRewardMgr } from '#model/reward/AutoRewardMgr';
import { NetMgr } from '#net/NetMgr';
import { LOMgr } from '#tables/core/LOMgr';
import { keepLookPictures } from '#ui/layout/keepLookPictures';
import { FontMgr } from '#ui/text/FontMgr';
import { LoginInfoSteps } from './account/LoginInfoSteps';
import { relogin } from './account/relogin';
import './channel/adapters';
import './channel/ChannelBaseModel';
import { SdkFacade } from './channel/SdkFacade';
import { EnterGameMgr } from './flow/EnterGameMgr';
import { LoadTablesTask } from './flow/LoadTablesTask';
import { LoginFlowTasksMgr } from './flow/LoginFlowTasksMgr';
import { LoginLoads } from './flow/LoginLoads';
import { MustResLoadTask } from './flow/MustResLoadTask';
import { HotUpdateScene } from './flow/view/HotUpdateScene';
import { LoadingScene } from './flow/view/LoadingScene';
import { SplashView } from './flow/view/SplashView';
import { LoginHooks } from './LoginHooks';
import { DotMgr } from './report/DotMgr';
import { serverConditions } from './servers/conditions';
import { LoginModel } from './servers/LoginModel';
import { ChooseServerScene } from './servers/view/ChooseServerScene';
import { LOGIN_BACKGROUND } from './view/loginBackground';

/** Patterns for paths on the content server that find the name of a picture or bundle. */
const PICTURE = /\/art\/(.+)\.svg$/;
const BUNDLE_RECORD = /(\w+)\/config\.json$/;
/** How long the launch waits for its pictures. After that it goes on, to tell the player that there is no line. */
const UNDRESSED_AFTER_MS = 10_000;
/** How long the way into the game waits for fonts, which may take minutes to fail. Texts use the device's then. */
const FONTS_MS = 10_000;

export function register(): void {
  ConditionMgr.register(serverConditions);
  LaunchHooks.loadingPush = (step) => DotMgr.ins.loadingPush(step);
  LaunchHooks.setAnalytics = (address, sign) => DotMgr.ins.setInfo(address, sign);
  LaunchHooks.initChannel = () => SdkFacade.init();
  LaunchHooks.openSplash = () => SplashView.open();
  LaunchHooks.updateApp = () => HotUpdateScene.run(HotUpdateMgr.ins, 'project.manifest');
  LaunchHooks.startLogin = startLogin;
  let effects: Promise<unknown> | undefined;
  LaunchHooks.untilUncovered = () => {
    if (!LoadingScene.ins) return null;
    effects ??= LoadingScene.left().then(() => FileParcel.load('effectFiles'));
    return effects;
  };

  let firstPictures: Promise<void> | undefined;
  const loadFirstPictures = () => {
    firstPictures ??= readFirstPictures();
    return firstPictures;
  };
  let loading: Promise<void> | undefined;
  LoginHooks.openServerChoice = () => {
    // The game is loaded while the player chooses a server. This begins before the view opens, which asks for its music
    // at once, and only once, as the choice opens again after each server that can't be reached.
    loading ??= loadAhead(loadFirstPictures);
    LaunchHooks.beforeMusic = () => Promise.resolve(loading).then(LoadingScene.left);
    ChooseServerScene.openUI();
  };
  LoginHooks.isServerChoiceOpen = () => ChooseServerScene.showing();
  LoginHooks.startFlow = () => void LoginFlowTasksMgr.loginFlow();

  LoginInfoSteps.fill({ enterGame: () => EnterGameMgr.ins.enterGame() });
  // The fonts are requested early for the titles of the login. Only the game itself waits for them.
  LoginLoads.add('launch', 'fonts', () => void FontMgr.init());
  // No view should open without its pictures, unless the line has been missing for some seconds.
  LoginLoads.add('launch', 'pictures', async () => {
    const end = hostSources.steady() + UNDRESSED_AFTER_MS;
    await FileParcel.load('loginFiles');
    const background = App.loader.loadPatiently(LOGIN_BACKGROUND, SpriteFrame, () => hostSources.steady() < end);
    await Promise.all([keepLookPictures(), background]);
  });
  LoginLoads.add('launch', 'merged files', () => TinyFileMgr.ins.load());
  LoginLoads.add('views', 'merged files', () => TinyFileMgr.ins.lastLoad());
  LoginLoads.add('must', 'fonts', () => Promise.race([FontMgr.init(), TimeWaitFor.WaitForMS(FONTS_MS)]));
  LoginLoads.add('later', 'titles of windows', () => FontMgr.ins?.loadSigns(FontMgr.WINDOWS_NAME));
  LoginLoads.add('later', 'rare signs', () => FontMgr.ins?.loadSigns(FontMgr.REST_NAME));
  LoginLoads.add('must', 'tables', () => LoadTablesTask.run());
  LoginLoads.add('must', 'first pictures', loadFirstPictures);
  LoginLoads.add('must', 'words', () => WordFilter.init());
  WordFilter.platformCheck = (text, scene) => SdkFacade.msgSecCheck(text, scene);
}

/** Settles when the file of the first pictures is there. They are decoded later, while the game's code is loaded. */
async function readFirstPictures(): Promise<void> {
  const paths = await FileParcel.load('mainFiles');
  const namesIn = (pattern: RegExp) => paths.flatMap((path) => pattern.exec(path)?.[1] ?? []);
  void App.loader.preload(namesIn(PICTURE), SpriteFrame);
  for (const bundle of namesIn(BUNDLE_RECORD)) void App.loader.loadBundle(bundle);
}

async function loadAhead(loadFirstPictures: () => Promise<void>): Promise<void> {
  // The tables can only be read once the game's code is there, but they are loaded at the same time.
  HostPage.begin(App.config.getDataFilePath('tables', 'bin'));
  void loadFirstPictures();
  if (!(await LoginHooks.loadGame?.())) return;
  await MustResLoadTask.run();
  if (LOMgr.ins.isInit && !LoginModel.ins.isEntering) await LoginLoads.run('ahead');
}

function startLogin(): void {
  App.net = NetMgr.ins;
  NetMgr.writeReply = AutoRewardMgr.autoWriteInS2C;
  NetMgr.writePush = AutoRewardMgr.autoWriteInPush;
  NetMgr.onReconnected = () => void relogin();
  void LoginFlowTasksMgr.initTasks();
}
