import type { Label } from '../engine/ui';

/** Shows which of the tabs is chosen. Its words lie higher or lower than the others', as its picture does. */
export function markTab(labels: readonly Label[], index: number, y: { chosen: number; other: number }): void {
  labels.forEach((label, i) => {
    const isChosen = i === index;
    label.color = isChosen ? '#c00000' : '#1e0700';
    label.stroke = isChosen ? 1 : 0;
    label.strokeColor = '#d5d5d5';
    label.y = isChosen ? y.chosen : y.other;
  });
}
