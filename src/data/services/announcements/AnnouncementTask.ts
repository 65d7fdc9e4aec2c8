/*
 * Adds nothing of its own to `AnnouncementService`, whose `name` it also inherits.
 */
import { AnnouncementService } from './AnnouncementService';

export class AnnouncementTask extends AnnouncementService {}
