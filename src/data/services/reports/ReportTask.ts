import { ReportService } from './ReportService';

export class ReportTask extends ReportService {}
