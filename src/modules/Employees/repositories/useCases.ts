import type {storeEmployeesRepository} from './storeEmployeesRepository';
import type {storePermissionsRepository} from './storePermissionsRepository';

type Employees = typeof storeEmployeesRepository;
type Permissions = typeof storePermissionsRepository;

export const getStoreEmployees = (repository: Employees) => repository.getStoreEmployees;
export const createStoreEmployee = (repository: Employees) => repository.createStoreEmployee;
export const updateStoreEmployee = (repository: Employees) => repository.updateStoreEmployee;
export const deleteStoreEmployee = (repository: Employees) => repository.deleteStoreEmployee;
export const getStorePermissions = (repository: Permissions) => repository.getStorePermissions;
export const getStoreDefaultPermission = (repository: Permissions) => repository.getStoreDefaultPermission;
