import { component } from '#engine/scene/ClassRegistry';
import { DeployView } from './DeployView';

/** The slots of the footwork and of the inner methods. */
@component('MartialArtsDeplaoyAssistView')
export class MartialArtsDeplaoyAssistView extends DeployView {
  protected override readonly isAssist = true;
}
