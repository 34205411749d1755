export { RewardSystem } from './reward/reward-system';
