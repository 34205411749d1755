import type { RebirthBossConfig } from '../../data/config/campaign';
import { ComingSystem } from '../../services/navigation/coming-soon';

/** The way to a boss of the secret realm. */
export class MiJingSystem extends ComingSystem<RebirthBossConfig> {}
