export {BusinessLogicInit} from './BusinessLogicInit';
export {ExternalTallimoModules} from './embedded/ExternalTallimoModules';
export {InternalTallimoModules} from './embedded/InternalTallimoModules';
