import {permissions} from '@/platform/permissions';

export const verifyCameraPermission = () => permissions.request('camera');
