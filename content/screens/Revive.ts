import { scenes } from './kit';

export default scenes('Revive', {});
