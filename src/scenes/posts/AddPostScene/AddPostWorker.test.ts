import { Image } from '@/data/models/Image';
import { User } from '@/data/models/User';
import { ImageTask } from '@/data/services/images/ImageTask';
import { PostTask } from '@/data/services/posts/PostTask';
import { AddPostWorker } from './AddPostWorker';

const userNamed = (uuid: string) => Object.assign(new User(), { uuid });

test('a post is whose it was, also when somebody else has signed in before its photos arrive', async () => {
  User.currentUser = userNamed('ana');
  const addPost = jest.spyOn(PostTask.prototype, 'addPost');
  jest.spyOn(ImageTask.prototype, 'uploadImage').mockImplementation(async () => {
    User.currentUser = userNamed('ion');
  });
  const photo = Object.assign(new Image(), { uuid: 'i', uri: 'file:///peste.jpg' });
  const details = { images: [photo], description: 'Salut', isLocationVisible: true };
  await new AddPostWorker('p').addPost(details, false);
  expect(addPost.mock.lastCall?.[0].user?.uuid).toBe('ana');
});
