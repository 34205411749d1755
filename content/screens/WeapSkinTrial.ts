import { scenes } from './kit';

export default scenes('WeapSkinTrial', {});
