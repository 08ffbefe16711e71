export {Calendar} from './Calendar';
export {CalendarList} from './CalendarList';
export {CalendarTab} from './CalendarTab';
