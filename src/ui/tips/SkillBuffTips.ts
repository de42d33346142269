import { component } from '#engine/scene/ClassRegistry';
import { NamedTextTips } from './NamedTextTips';

/** Tips with only a text. */
@component('SkillBuffTips')
export class SkillBuffTips extends NamedTextTips {
  setData(text: string): void {
    this.show('', text);
  }
}
