import { engine } from '../engine';
import type { UINode } from '../engine/ui';

const countNodes = (node: UINode): number => node.children.reduce((sum, child) => sum + countNodes(child), 1);

/** Shows in a corner of the page how well the game runs; `?debug=true` in the address opens it. */
export function openDebugPanel(): void {
  const panel = document.createElement('pre');
  panel.style.cssText =
    'position:fixed;left:0;bottom:0;z-index:2;margin:0;padding:4px 8px;background:#000a;color:#9f9;pointer-events:none';
  document.body.append(panel);
  let frames = 0;
  let longest = 0;
  engine.loop.add('draw', (ms) => {
    frames += 1;
    longest = Math.max(longest, ms);
  });
  setInterval(() => {
    panel.textContent = `${frames} frames/s, longest ${longest.toFixed(0)} ms\n${countNodes(engine.stage)} nodes`;
    frames = longest = 0;
  }, 1000);
}
