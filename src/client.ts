import { AudioSystem } from '#engine/audio/AudioSystem';
import { WebSpeaker } from '#engine/audio/WebSpeaker';
import { connectPage } from '#engine/input/connectPage';
import { startScreen } from '#engine/render/startScreen';
import { Director } from '#engine/scene/Director';
import { createFirstScene } from '#framework/launch/firstScene';
import { registerContributions } from './contributions';

registerContributions();
AudioSystem.speaker = WebSpeaker.create();
connectPage(await startScreen(document.body));
Director.ins.runScene(createFirstScene());
