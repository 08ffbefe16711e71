export {Tag, TagColor, TagType} from './Tag';
