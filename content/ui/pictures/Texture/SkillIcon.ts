/** Skills by id, drawn in `art/skills`. */
import { all } from '../../art/skills/all';
import { archers } from '../../art/skills/archers';
import { ghosts } from '../../art/skills/ghosts';
import { skillIcon } from '../../art/skills/ground';
import { warriors } from '../../art/skills/warriors';
import { wizards } from '../../art/skills/wizards';
import { pictures } from '../../kit';

/**
 * One flat list by id: where two groups share an id, the later one wins, so ids must differ
 * between groups.
 */
const skills = { ...all, ...warriors, ...archers, ...wizards, ...ghosts };

/**
 * Ids stay as names, and only the drawing gets its ground.
 */
export default pictures(
  Object.fromEntries(Object.entries(skills).map(([id, drawing]) => [id, skillIcon(drawing, 96)])),
);
