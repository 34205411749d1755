// How a whole fight of each kind sounds: everything that the game asks for, mixed as the player hears it.
import { mkdirSync, writeFileSync } from 'node:fs';
import { openToolPage } from './tool-page.mjs';

const fights = {
  arena: 'mode=arena',
  boss: 'mode=boss',
  'hide-and-seek, hiding': 'mode=ghost&side=mini',
  'hide-and-seek, hunting': 'mode=ghost&side=king',
};
/** Seconds after which a fight is cut short. */
const longest = 180;
const folder = '.cache/sound';

export async function measureSound() {
  mkdirSync(folder, { recursive: true });
  console.log('The sound of a fight: loudness in LUFS, over all that is not silent');
  const rows = {};
  for (const [kind, query] of Object.entries(fights)) {
    const { page, faults, close } = await openToolPage(
      `film.html?step&scale=0.25&tough&seed=5&dan=12&${query}&state=BossShow`,
      { width: 180, height: 320 },
    );
    if (faults.length > 0) console.error(faults.join('\n'));
    const { asked, ...figures } = await page.evaluate(async (seconds) => {
      const { listenToFight, measure } = await import('/tools/fight-mix.ts');
      listenToFight();
      await film.finish(seconds);
      return measure();
    }, longest);
    await close();
    rows[kind] = {
      seconds: Math.round(figures.seconds),
      'sounds a second': Number((figures.count / figures.seconds).toFixed(1)),
      effects: Number(figures.effects.toFixed(1)),
      music: Number(figures.music.toFixed(1)),
      'on a phone': `${figures.phone.effects.toFixed(1)}, ${figures.phone.music.toFixed(1)}`,
      'near giggles heard': figures.giggles
        ? `${figures.giggles.heard} of ${figures.giggles.near}, ${figures.giggles.onPhone} on a phone`
        : '',
      'clipped moments': figures.clipped,
      'highest peak': Number(figures.peak.toFixed(2)),
      'most at once': figures.crowd,
      'longest silence': Number(figures.silence.toFixed(1)),
    };
    writeFileSync(`${folder}/${kind.replace(/\W+/g, '-')}.txt`, `${asked.join('\n')}\n`);
  }
  console.table(rows);
  console.log(`Which sounds each fight asks for, and when, stands in ${folder}/\n`);
}
