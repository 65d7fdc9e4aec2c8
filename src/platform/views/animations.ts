/** Whether the system itself can run an animation, apart from the script. */
export const hasNativeAnimations: boolean = true;
