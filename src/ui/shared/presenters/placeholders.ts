/*
 * Holds the app's own pictures that stand in for missing photos. Each is created once and shared
 * by all chains that end on it.
 */
import { CompoundImage } from '@/ui/kit/images/CompoundImage';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';

const { images } = ApplicationStyle;

export const photoPlaceholder = new CompoundImage(images.mediumWhitePlaceholderIcon, 'center');
export const waterPlaceholder = new CompoundImage(images.waterIcon, 'center');
export const avatarPlaceholder = new CompoundImage(images.avatarPlaceholderIcon, 'contain');
