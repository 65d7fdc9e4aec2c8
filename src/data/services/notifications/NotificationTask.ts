import { NotificationService } from './NotificationService';

export class NotificationTask extends NotificationService {}
