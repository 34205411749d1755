/*
 * Draws the ticket for boss battles as a single picture.
 */
import { bossTicket } from '../art/tickets';
import { pictures } from '../kit';

export default pictures({ ticket: bossTicket(220) });
