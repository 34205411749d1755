/*
 * Builds a sword from a Look by handing its solids to a Smith and returning the parts collected
 * there. The shape picks the blade outline and, together with the step, sets the size, the guard's
 * width and the gems. Solids are drawn unscaled because Smith.add applies the growth; the muzzle
 * does not pass through it and is multiplied separately.
 */
import { blend, run } from '../paint';
import { ball, both, box, join, limb, move, plate, size } from '../solid';
import { blades } from './blades';
import { growth, type Look, Smith, shine, type Weapon } from './look';

export function sword(look: Look): Weapon {
  const { shape, step, body, trim, gem } = look;
  const grow = growth(look);
  const smith = new Smith(grow);
  const blade = blades[shape]!;
  const guard = 0.1 + step * 0.015 + Math.min(shape, 7) * 0.006;
  const handle = limb([
    [0, -0.12, 0, 0.03],
    [0, 0.1, 0, 0.03],
  ]);
  const wings = both(
    limb([
      [0.03, 0.11, 0, 0.034],
      [guard, 0.12 + shape * 0.006, 0, 0.03],
      [guard + 0.03, 0.15 + shape * 0.009, 0, 0.014],
    ]),
  );
  smith.add(handle, run('#6b4030'), 90);
  smith.add(ball([0, -0.15, 0], 0.05), trim, 90);
  smith.add(join(0.03, box([0, 0.11, 0], [0.06, 0.03, 0.045], 0.02), wings), run(trim, 0.3), 260);
  smith.add(
    move(size(plate(blade, 0.036, 0.01, 0.07), [1.2, 1.05, 1]), [0, 0.13, 0]),
    [body, blend(body, '#ffffff', 0.55)],
    420,
    shine(look),
  );
  // Steps 3 and 4 and the shapes above 7 get this inlay: the blade's outline again, narrower and
  // shorter, but 0.052 thick against 0.036 so that it shows on both faces.
  if (step > 2 || shape > 7)
    smith.add(move(size(plate(blade, 0.052, 0.004), [0.36, 0.72, 1]), [0, 0.15, 0]), gem, 160, 0.45);
  if (step > 0) smith.add(ball([0, 0.11, 0.05], [0.036, 0.042, 0.036]), gem, 90, 0.5);
  return { parts: smith.parts, muzzle: [0, 0.85 * grow, 0] };
}
