import { CompoundImage, type PictureSource } from '@/ui/kit/images/CompoundImage';
import { FallbackImage } from '@/ui/kit/images/FallbackImage';

/** A lake at some time of the day, drawn on the spot. */
export function samplePhoto(number: number): PictureSource {
  const hue = (number * 47) % 360;
  const hills = 150 + ((number * 31) % 40);
  const shapes = [
    `<linearGradient id="sky" x2="0" y2="1">`,
    `<stop stop-color="hsl(${hue},60%,55%)"/>`,
    `<stop offset="1" stop-color="hsl(${hue + 40},80%,85%)"/>`,
    `</linearGradient>`,
    `<rect width="400" height="300" fill="url(#sky)"/>`,
    `<circle cx="${80 + ((number * 53) % 240)}" cy="90" r="26" fill="#fff" opacity=".8"/>`,
    `<path d="M0 ${hills} Q90 ${hills - 70} 190 ${hills} T400 ${hills - 20} V300 H0Z" fill="hsl(${hue + 150},25%,35%)"/>`,
    `<rect y="200" width="400" height="100" fill="hsl(205,45%,45%)"/>`,
  ];
  const size = 'width="400" height="300" viewBox="0 0 400 300"';
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" ${size}>${shapes.join('')}</svg>`;
  return { uri: `data:image/svg+xml,${encodeURIComponent(picture)}` };
}

export function sampleImage(number: number): FallbackImage {
  return new FallbackImage(new CompoundImage(samplePhoto(number)), []);
}

export const missingPhoto: PictureSource = { uri: '/missing/photo.jpg' };
