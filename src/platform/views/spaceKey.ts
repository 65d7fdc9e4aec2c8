/** What a phone's keyboard presses is the system's own work. */
export const spaceKey = {};
