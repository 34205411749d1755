import { GlobalConfig } from '../../app/config';
import { FindAdIcon } from '../../app/utils/buttons';
import type { AdUIStyleConfig } from '../../data/config/ads';
import { engine } from '../../engine';
import type { UINode } from '../../engine/ui';
import { nativeShell } from '../bridge/shell';

interface StyleParam {
  alpha: number;
  delay_time: number;
  visible: number;
}

const nodeNames: Record<number, string> = { 2: 'adNormal' };

/** Draws a control as its row of the ad table wants it. */
export function applyAdStyle(control: UINode, { style_type, ui, param }: AdUIStyleConfig): void {
  const node = ui === 1 ? control : FindAdIcon(nodeNames[ui] ?? 'adSpecial', control);
  if (!node) return;
  const { alpha, delay_time, visible } = JSON.parse(param) as StyleParam;
  if (style_type === 1) node.alpha = alpha;
  if (style_type === 2 && (GlobalConfig.openDelayShow || nativeShell())) showLate(node, delay_time);
  if (style_type === 3) node.scaleX = visible;
}

function showLate(node: UINode, seconds: number): void {
  node.visible = false;
  engine.timers.once(seconds * 1000, node, () => {
    if (node.destroyed) return;
    node.visible = true;
    engine.timers.clearAll(node);
  });
}
