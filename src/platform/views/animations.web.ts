export const hasNativeAnimations: boolean = false;
