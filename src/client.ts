import { AudioSystem } from '#engine/audio/AudioSystem';
import { WebSpeaker } from '#engine/audio/WebSpeaker';
import { HostFont } from '#engine/host/HostFont';
import { pageGlobals } from '#engine/host/HostPage';
import { connectPage } from '#engine/input/connectPage';
import { startScreen } from '#engine/render/startScreen';
import { Director } from '#engine/scene/Director';
import { createFirstScene } from '#framework/launch/firstScene';
import { registerContributions } from './contributions';

// Not before: the line was for the scripts. The titles of the login need it.
HostFont.begin(`${pageGlobals.cdn ?? ''}remote/font/title.woff2`);
registerContributions();
AudioSystem.speaker = WebSpeaker.create();
const screen = startScreen(document.body);
// The configuration is on its way while the graphics get ready.
Director.ins.runScene(createFirstScene());
connectPage(await screen);
// Until the first picture stands, the page speaks for the game.
const endWaiting = Director.ins.onPhase('draw', () => {
  endWaiting();
  document.getElementById('wait')?.remove();
});
