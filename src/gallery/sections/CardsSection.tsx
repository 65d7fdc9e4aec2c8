import { fill } from '@/core/helpers/fill';
import { Feed } from '@/data/models/Feed';
import { FishingSpot } from '@/data/models/FishingSpot';
import { FishingWater } from '@/data/models/FishingWater';
import { Image } from '@/data/models/Image';
import { User } from '@/data/models/User';
import { redraw } from '@/ui/kit/base/redraw';
import { CatchCell } from '@/ui/shared/cards/CatchCell';
import { FishingSpotCell } from '@/ui/shared/cards/FishingSpotCell';
import { PostCell } from '@/ui/shared/cards/PostCell';
import { CatchPresenter } from '@/ui/shared/presenters/CatchPresenter';
import { FishingSpotPresenter } from '@/ui/shared/presenters/FishingSpotPresenter';
import { PostPresenter } from '@/ui/shared/presenters/PostPresenter';
import { LastEvent, tell } from '../LastEvent';
import { samplePhoto } from '../samplePhoto';
import { Sample, Samples } from '../Samples';

const MINUTE = 60_000;
const LONG_TEXT =
  'Am ajuns la baltă înainte de răsărit, cu ceața încă pe apă. Două ore nimic, apoi avertizorul a ' +
  'țipat de parcă trecea trenul. Douăzeci de minute de luptă, momeală tigernuts cu porumb, montură ' +
  'simplă la 80 de metri. I-am făcut poză și l-am eliberat, să mai crească.';

function photos(...numbers: number[]): Image[] {
  return numbers.map((number) => {
    const photo = samplePhoto(number);
    return Object.assign(new Image(`photo${number}`), {
      uri: typeof photo === 'number' ? undefined : photo.uri,
    });
  });
}

const ana = Object.assign(new User(), { uuid: 'ana', firstName: 'Ana', lastName: 'Pop' });
ana.experience = Object.assign(new User.Experience(), { pointCount: 1200 });

const ion = Object.assign(new User(), {
  uuid: 'ion',
  firstName: 'Ionuț-Alexandru',
  lastName: 'Constantinescu',
  avatarImage: photos(5)[0],
});
ion.experience = Object.assign(new User.Experience(), { pointCount: 80 });

const snagov = Object.assign(new FishingWater(), { uuid: 'snagov', name: 'Lacul Snagov' });
const bicaz = Object.assign(new FishingWater(), {
  uuid: 'bicaz',
  name: 'Lacul Izvorul Muntelui (Bicaz)',
});

const record = Object.assign(new Feed(), {
  uuid: 'record',
  type: Feed.Type.catch,
  createdAt: new Date(Date.now() - 25 * MINUTE),
  description: LONG_TEXT,
  user: ana,
  fishingWater: snagov,
  images: photos(1, 2, 3),
  isPersonalRecord: true,
  likeCount: 24,
  commentCount: 7,
});

const plainCatch = Object.assign(new Feed(), {
  uuid: 'plain',
  type: Feed.Type.catch,
  createdAt: new Date(Date.now() - 3 * 60 * MINUTE),
  user: ion,
  fishingWater: bicaz,
  images: photos(4),
});

const post = Object.assign(new Feed(), {
  uuid: 'post',
  type: Feed.Type.userPost,
  createdAt: new Date(Date.now() - 40 * 24 * 60 * MINUTE),
  description: 'Caut parteneri pentru o partidă de spinning pe Mureș sâmbătă dimineață.',
  likeCount: 1,
  commentCount: 1,
});

const longPost = Object.assign(new Feed(), {
  uuid: 'long',
  type: Feed.Type.userPost,
  createdAt: new Date(),
  description: 'https://example.com/concurs?echipa=crapul_de_aur&locul=balta_verde&anul=2025',
  user: ion,
  fishingWater: Object.assign(new FishingWater(), {
    uuid: 'portile',
    name: 'Lacul de acumulare Porțile de Fier, golful Cerna',
  }),
});

const spot = Object.assign(new FishingSpot(), {
  uuid: 'spot',
  createdAt: new Date(),
  name: 'Pontonul de la pădure',
  description: 'Adâncime de 3 m la 20 m de mal, fund nisipos. Acces cu mașina până la apă.',
  fishingWater: snagov,
  user: ana,
  images: photos(6, 7),
  rating: 4.5,
  reviewCount: 12,
});

const catches = new CatchPresenter();
const recordCard = fill(catches.cellModel(record), { isLiked: true });
const weekCard = fill(catches.cellModel(plainCatch), {
  dateBannerText: 'Captura săptămânii 5 - 11 mai 2025',
});
const postCard = new PostPresenter().cellModel(post);
const longCard = new PostPresenter().cellModel(longPost);
const spotCard = new FishingSpotPresenter().cellModel(spot);

function like(model: CatchCell.Model) {
  redraw(model, { isLoadingLike: true });
  setTimeout(() => {
    const isLiked = !model.isLiked;
    const likeCount = model.likeCount + (isLiked ? 1 : -1);
    redraw(model, { isLoadingLike: false, isLiked, likeCount });
  }, 500);
}

function tellAction(action: string, id: string | undefined, image?: number) {
  tell(image === undefined ? action : `photo ${image} of ${id}`);
}

function Catch({ model }: { model: CatchCell.Model }) {
  return (
    <CatchCell
      model={model}
      onAction={(action, ...item) =>
        action === 'like' ? like(model) : tellAction(action, ...item)
      }
    />
  );
}

export function CardsSection() {
  return (
    <Samples>
      <LastEvent />
      <Sample title="Personal record">
        <Catch model={recordCard} />
      </Sample>
      <Sample title="Catch of the week">
        <Catch model={weekCard} />
      </Sample>
      <Sample title="Post without photos">
        <PostCell model={postCard} onAction={tellAction} />
      </Sample>
      <Sample title="Long names and words">
        <PostCell model={longCard} onAction={tellAction} />
      </Sample>
      <Sample title="Fishing spot">
        <FishingSpotCell model={spotCard} onAction={tellAction} />
      </Sample>
    </Samples>
  );
}
