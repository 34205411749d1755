import { scenes } from './kit';

export default scenes('SelectSkill', {});
