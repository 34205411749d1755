export { GuideSystem } from './guide-system';
export { TextDelayShowData, TextDelayShowSystem } from './text-delay-show';
