import Share from 'react-native-share';
import type {FileSharing} from './types';

export const fileSharing: FileSharing = {
  share: (request) => Share.open({...request, failOnCancel: true}),
};
