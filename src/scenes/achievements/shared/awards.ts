import type { ImageRequireSource } from 'react-native';
import { Experience } from '@/data/models/Experience';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';

const { Points, Type } = Experience;
const { images } = ApplicationStyle;

interface Award {
  points: number;
  image: ImageRequireSource;
}

/** What each way to win points is worth. */
export const awards: Record<Experience.Type, Award> = {
  [Type.inviteUser]: { points: Points.inviteUser, image: images.inviteFriendBadgeIcon },
  [Type.addCatch]: { points: Points.addCatch, image: images.addCatchBadgeIcon },
  [Type.addFishingTrip]: {
    points: Points.addFishingTrip,
    image: images.addFishingTripBadgeDisabledIcon,
  },
  [Type.addFishingSpot]: { points: Points.addFishingSpot, image: images.addFishingSpotBadgeIcon },
  [Type.addReview]: { points: Points.addReview, image: images.addReviewBadgeIcon },
  [Type.addPost]: { points: Points.addPost, image: images.addPostBadgeIcon },
};
