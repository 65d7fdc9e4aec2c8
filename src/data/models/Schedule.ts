import { getDay } from 'date-fns/getDay';
import { formatDate } from '@/localization/formatDate';

/** The weekly opening hours of a fishing water. */
export class Schedule {
  uuid?: string;
  createdAt?: Date;
  updatedAt?: Date;
  monday = new Schedule.Day();
  tuesday = new Schedule.Day();
  wednesday = new Schedule.Day();
  thursday = new Schedule.Day();
  friday = new Schedule.Day();
  saturday = new Schedule.Day();
  sunday = new Schedule.Day();
  /** Open day and night, whatever the days say. */
  isNonstop = false;

  /** Today's hours. */
  static currentDay(schedule: Schedule): Schedule.Day {
    const { sunday, monday, tuesday, wednesday, thursday, friday, saturday } = schedule;
    const days = [sunday, monday, tuesday, wednesday, thursday, friday, saturday];
    return days[getDay(new Date())] ?? sunday;
  }
}

export namespace Schedule {
  export class Day {
    /** Only the time of day counts. */
    startedAt?: Date;
    endedAt?: Date;
    isAvailable = false;

    static localizedTime(date: Date | null | undefined): string | undefined {
      return formatDate(date, 'HH:mm');
    }
  }

  /** A time in which the water is closed, from its first to its last day. */
  export class Inactivity {
    uuid?: string;
    startedAt?: Date;
    endedAt?: Date;
    description?: string;

    static localizedDate(date: Date | null | undefined): string | undefined {
      return formatDate(date, 'dd MMMM yyyy');
    }
  }
}
