const KEY = 'lumaro.push.permission';

/** The states as the push service counts them. */
export const NotificationPermission = { notDetermined: -1, denied: 0, authorized: 1 };

export function notificationPermission(): number {
  return Number(localStorage.getItem(KEY) ?? NotificationPermission.notDetermined);
}

export function saveNotificationPermission(permission: number): void {
  localStorage.setItem(KEY, String(permission));
}
