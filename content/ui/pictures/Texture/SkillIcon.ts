/** Skills by id: a sign and the element that colours it. */
import { circle, fade, halo, ink, layers, type Picture, pictures, put, type SignName, sign } from '../../kit';

/** From the light at the top to the deep foot, and the tint of the sign's lower half. */
const elements = {
  steel: ['#b8d4f5', '#5c7fc4', '#dbe9ff'],
  wind: ['#a8f5e4', '#24a89a', '#d8fff5'],
  gold: ['#ffe98a', '#f0951a', '#fff2b8'],
  fire: ['#ffb36a', '#e5412a', '#ffe0a8'],
  ice: ['#b4ecff', '#2f93ea', '#d4f5ff'],
  leaf: ['#c4f28a', '#3d9f3a', '#eaffc8'],
  bolt: ['#c9b0ff', '#6a43dc', '#f2e4ff'],
  rose: ['#ffb8dc', '#e5418f', '#ffe2f0'],
  night: ['#7d6bd0', '#32256e', '#cfc0ff'],
  ghost: ['#d5ddff', '#7f7fd8', '#f0f2ff'],
} as const;
type Element = keyof typeof elements;

const size = 96;
function skill(name: SignName, element: Element): Picture {
  const [top, low, tint] = elements[element];
  const ground = fade(top, low);
  const light = halo('#ffffff', [
    [0, 0.5],
    [0.6, 0.14],
    [1, 0],
  ]);
  const r = size / 2;
  return layers(
    size,
    size,
    ground.def + light.def,
    circle(r, r, r - 0.5, ink),
    circle(r, r, r - 5, low),
    circle(r, r - 1.5, r - 6.5, ground.fill),
    circle(r, r - 4, r - 16, light.fill),
    circle(r, r - 1.5, r - 8, 'none', 'stroke="#fff" stroke-opacity=".5" stroke-width="2.5"'),
    put(sign(name, 66, tint, 3), 15, 14),
    `<path d="M20 24 A38 38 0 0 1 60 11" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".7"/>`,
  );
}

const skills: Record<string, readonly [SignName, Element]> = {
  1: ['sword-slice', 'steel'],
  4: ['high-shot', 'leaf'],
  7: ['fairy-wand', 'bolt'],
  11: ['floating-ghost', 'ghost'],
  12: ['wingfoot', 'wind'],
  13: ['knocked-out-stars', 'gold'],
  14: ['crossed-slashes', 'fire'],
  15: ['wind-slap', 'wind'],
  16: ['hot-meal', 'leaf'],
  17: ['medical-pack', 'rose'],
  51: ['broadsword', 'fire'],
  52: ['hearts', 'rose'],
  53: ['punch-blast', 'gold'],
  54: ['run', 'wind'],
  55: ['clover', 'leaf'],
  56: ['dodge', 'ice'],
  57: ['fangs', 'night'],
  58: ['cooking-pot', 'steel'],
  59: ['orb-wand', 'bolt'],
  60: ['stopwatch', 'gold'],
  61: ['armor-upgrade', 'steel'],

  30101: ['sun-spear', 'gold'],
  30102: ['feathered-wing', 'gold'],
  30103: ['quake-stomp', 'fire'],
  30201: ['energy-arrow', 'gold'],
  30202: ['striking-arrows', 'leaf'],
  30203: ['jump-across', 'leaf'],
  30301: ['fireball', 'fire'],
  30302: ['lightning-storm', 'bolt'],
  30303: ['falling-star', 'fire'],
  30401: ['saber-slash', 'wind'],
  30402: ['tornado', 'steel'],
  30403: ['winged-sword', 'gold'],
  30501: ['claw-slashes', 'rose'],
  30502: ['yarn', 'rose'],
  30503: ['cat', 'rose'],
  30601: ['ice-spear', 'ice'],
  30602: ['snowflake-2', 'ice'],
  30603: ['snowing', 'ice'],
  30701: ['katana', 'steel'],
  30702: ['falling-leaf', 'fire'],
  30703: ['meditation', 'ice'],
  30801: ['feather', 'wind'],
  30802: ['whirlwind', 'wind'],
  30803: ['winged-arrow', 'wind'],
  30901: ['super-mushroom', 'leaf'],
  30902: ['bouncing-spring', 'rose'],
  30903: ['cauldron', 'leaf'],
  31001: ['bear-head', 'steel'],
  31002: ['bamboo', 'leaf'],
  31003: ['panda', 'steel'],
  31101: ['small-fire', 'ice'],
  31102: ['heart-beats', 'rose'],
  31103: ['fox-tail', 'ice'],
  31201: ['scroll-unfurled', 'gold'],
  31202: ['pentacle', 'gold'],
  31203: ['spectre', 'ghost'],
  31301: ['bolt-shield', 'steel'],
  31302: ['shield-bash', 'steel'],
  31303: ['castle', 'steel'],
  31401: ['chemical-arrow', 'leaf'],
  31402: ['thorny-vine', 'leaf'],
  31403: ['teapot', 'leaf'],
  31501: ['dragon-breath', 'fire'],
  31502: ['fire-ring', 'fire'],
  31503: ['egyptian-bird', 'fire'],
  31601: ['fire-dash', 'fire'],
  31602: ['flame-spin', 'fire'],
  31603: ['volcano', 'fire'],
  31701: ['frayed-arrow', 'night'],
  31702: ['hooded-assassin', 'night'],
  31703: ['moon-claws', 'night'],
  31801: ['round-star', 'gold'],
  31802: ['pocket-watch', 'bolt'],
  31803: ['moon', 'night'],

  40001: ['wooden-chair', 'gold'],
  40002: ['all-seeing-eye', 'ice'],
  40003: ['three-friends', 'ghost'],
  40004: ['invisible', 'ghost'],
  40005: ['ghost', 'ghost'],
  41001: ['claws', 'fire'],
  41002: ['crossed-chains', 'night'],
  41003: ['harpoon-chain', 'night'],
  41004: ['evil-eyes', 'fire'],
};

export default pictures(
  Object.fromEntries(Object.entries(skills).map(([id, [name, element]]) => [id, skill(name, element)])),
);
