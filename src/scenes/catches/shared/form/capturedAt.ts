import type { CatchFormModels } from './CatchFormModels';

type Details = Pick<CatchFormModels.Details, 'capturedAt' | 'images' | 'openedAt'>;

/** When the fish was caught: as the user says, else as the first photo tells, else now. */
export function capturedAt({ capturedAt: chosen, images, openedAt }: Details): Date {
  const times = images.flatMap(({ createdAt }) => createdAt?.getTime() ?? []);
  return chosen ?? (times.length > 0 ? new Date(Math.min(...times)) : openedAt);
}

export function withDateOf(moment: Date, date: Date): Date {
  const changed = new Date(moment);
  // In one step: on its own, February has no 31st.
  changed.setFullYear(date.getFullYear(), date.getMonth(), date.getDate());
  return changed;
}

export function withTimeOf(moment: Date, time: Date): Date {
  const changed = new Date(moment);
  changed.setHours(time.getHours(), time.getMinutes(), time.getSeconds(), time.getMilliseconds());
  return changed;
}
