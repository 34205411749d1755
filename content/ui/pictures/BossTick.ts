import { ticket } from '../art/treasure';
import { pictures } from '../kit';

export default pictures({ ticket: ticket('fanged-skull', '#ff9a7a', '#d92b3a', 220) });
