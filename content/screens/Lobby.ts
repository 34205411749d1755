import { scenes } from './kit';

export default scenes('Lobby', {});
