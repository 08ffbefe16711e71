import type {apiReportRepository} from './apiReportRepository';

type Repository = typeof apiReportRepository;

export const downloadBalanceReport = (repository: Repository) => repository.downloadBalanceReport;
export const downloadPOSReport = (repository: Repository) => repository.downloadPOSReport;
export const sendReportByEmail = (repository: Repository) => repository.sendReportByEmail;
