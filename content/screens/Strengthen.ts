import { scenes } from './kit';

export default scenes('Strengthen', {});
