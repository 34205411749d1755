import { scenes } from './kit';

export default scenes('Battle', {});
