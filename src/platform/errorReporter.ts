export * from './errorReports';
