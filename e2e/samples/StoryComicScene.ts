import { StoryComicScene } from '#login/role/view/StoryComicScene';
import type { Sample } from '../Sample';

export const sample: Sample = () => void StoryComicScene.openUI();
