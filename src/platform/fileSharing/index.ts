import {Platform} from 'react-native';
import Share from 'react-native-share';
import type {FileSharing} from './types';

export const fileSharing: FileSharing = {
  async share(request) {
    // Android reports every share as cancelled, so there a sheet that has opened counts as shared.
    const options = {...request, url: await request.url, failOnCancel: Platform.OS === 'ios'};
    const {message} = await Share.open(options);
    return {success: true, message};
  },
};
