/** What the app names when it talks to the local backend. */
export const PROJECT = 'lumaro-local';
export const BUCKET = 'lumaro-local.appspot.com';
