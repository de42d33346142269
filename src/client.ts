import { connectPage } from '#engine/input/connectPage';
import { startScreen } from '#engine/render/startScreen';
import { Director } from '#engine/scene/Director';
import { createFirstScene } from '#framework/firstScene';
import { registerContributions } from './contributions';

registerContributions();
connectPage(await startScreen(document.body));
Director.ins.runScene(createFirstScene());
