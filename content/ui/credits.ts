/** Joins the notices that licences ask for. Other areas add theirs as `content/<area>/credits/*.txt`. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Build } from '../job';
import { content } from '../store';

const build: Build = ({ notices }: { notices: string[] }, out) => {
  const texts = notices.map((file) => readFileSync(join(content, file), 'utf8').trim());
  out.write('credits.txt', `${texts.join('\n\n\n')}\n`);
};
export default build;
