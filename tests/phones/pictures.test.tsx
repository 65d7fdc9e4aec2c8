// First: it installs what draws.
import { draw, tell, viewWith } from './support/screen';
import { announceInternetReturn } from '@/platform/internet';
import { CompoundImage } from '@/ui/kit/images/CompoundImage';
import { FallbackImage } from '@/ui/kit/images/FallbackImage';
import { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { settle } from './support/settle';

const photo = new FallbackImage(new CompoundImage({ uri: 'https://lumaro.test/crap.jpg' }), []);

function picture() {
  const view = viewWith('resizeMode');
  if (!view) throw new Error('There is no picture.');
  return view;
}

test('a picture whose request was lost with the signal is asked for again', async () => {
  await draw(<LoadingImageView image={photo} />);
  const lost = picture();
  await tell(lost, 'topLoadStart', {});
  await new Promise((resolve) => setTimeout(resolve, 150));
  announceInternetReturn();
  await settle();
  const found = picture();
  expect(found.handle).not.toBe(lost.handle);

  await tell(found, 'topLoad', { source: {} });
  announceInternetReturn();
  await settle();
  expect(picture().handle).toBe(found.handle);
});
