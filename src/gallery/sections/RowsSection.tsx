/*
 * Lays out sample rows in many states: people, waters, counts, levels, sentences, settings,
 * switches and a permission banner. The models are built once, when the module loads, by small
 * helpers that start from a plain model and lay the differing fields on top; the component at the
 * end maps over them. Presses are reported through `tell`, and a person's button also changes its
 * own model through `redraw`. Since the models live outside the component, that change outlasts a
 * remount of the page.
 */
import { fill } from '@/core/helpers/fill';
import { FishingWater } from '@/data/models/FishingWater';
import { User } from '@/data/models/User';
import { redraw } from '@/ui/kit/base/redraw';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { TitleSwitchView } from '@/ui/kit/forms/TitleSwitchView';
import { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import { EmptyListFrame } from '@/ui/kit/lists/EmptyListFrame';
import { TextDisclosureCell } from '@/ui/kit/lists/TextDisclosureCell';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { FishingWaterPresenter } from '@/ui/shared/presenters/FishingWaterPresenter';
import { LevelPresenter } from '@/ui/shared/presenters/LevelPresenter';
import { CountsCell } from '@/ui/shared/rows/CountsCell';
import { CurrentLevelCell } from '@/ui/shared/rows/CurrentLevelCell';
import { FollowCell } from '@/ui/shared/rows/FollowCell';
import { PermissionBannerView } from '@/ui/shared/rows/PermissionBannerView';
import { RowGroup } from '@/ui/shared/rows/RowGroup';
import { SentenceView } from '@/ui/shared/rows/SentenceView';
import { TitleValueView } from '@/ui/shared/rows/TitleValueView';
import { UserCell } from '@/ui/shared/rows/UserCell';
import { WaterNameCell } from '@/ui/shared/rows/WaterNameCell';
import { LastEvent, tell } from '../LastEvent';
import { sampleImage } from '../samplePhoto';
import { Sample, Samples } from '../Samples';

const { images } = ApplicationStyle;

/**
 * The name doubles as the id, and the id is the React key, so names must differ within one group.
 * The same name may appear in two groups, as 'Ana Pop' does, because each call makes a separate
 * model. `change` is spread last and can replace any of these fields.
 */
function person(name: string, change: Partial<UserCell.Model>): UserCell.Model {
  // The avatar's size comes from the shared style of this cell, so the samples follow a change
  // made there.
  const { avatarDimension } = ComponentsStyle.instance.userCell();
  const avatar = new AvatarImageView.Model(avatarDimension, sampleImage(5));
  return fill(new UserCell.Model(avatar), { id: name, name, ...change });
}

/**
 * Each property name becomes the title of a sample, and its array the rows of one group. The
 * groups differ in the optional fields they fill: a username, a button, points with a rank, or the
 * searched text. The last leader has a rank but no rank picture.
 */
const people = {
  Likes: [
    person('Maria Ionescu', { username: 'maria.ionescu' }),
    person('Constantin-Alexandru Dumitrescu-Hurezeanu', { username: 'costica_de_la_dunare_1974' }),
    person('Ana Pop (eu)', { username: 'ana', isDisabled: true }),
  ],
  Blocked: [
    person('Ion', { username: 'ion', buttonTitle: 'Deblochează' }),
    person('Constantin Dumitrescu', {
      username: 'costica_de_la_dunare',
      buttonTitle: 'Deblochează',
      isButtonLoading: true,
    }),
  ],
  Leaderboard: [
    person('Andrei Munteanu', {
      points: '12.450 puncte de experiență',
      rank: '1',
      rankImage: images.firstRankIcon,
    }),
    person('Maria Ionescu', {
      points: '9.120 puncte de experiență',
      rank: '2',
      rankImage: images.secondRankIcon,
    }),
    person('Ana Pop', { points: '5 puncte de experiență', rank: '20+', isDisabled: true }),
  ],
  Search: [
    person('Alexandru Popescu', { searchedText: 'Pop' }),
    person('Ana Pop', { searchedText: 'Pop' }),
  ],
};

/**
 * Receives the model itself rather than an id, so that just the pressed row is redrawn. Nothing
 * ends the loading state afterwards; the second blocked person starts in it.
 */
function pressButton(model: UserCell.Model) {
  tell(`button of ${model.id}`);
  redraw(model, { isButtonLoading: true });
}

/**
 * Works like `person`: the name is also the id and the row's key, so two waters in the list need
 * different names.
 */
function water(name: string, change: Partial<WaterNameCell.Model> = {}): WaterNameCell.Model {
  // The presenter is given a new water with no details set here, so the thumbnail does not depend
  // on the name shown beside it.
  const image = new FishingWaterPresenter().thumbnail(new FishingWater());
  return fill(new WaterNameCell.Model(image), { id: name, name, ...change });
}

const waters = [
  water('Lacul Snagov', { searchedText: 'Snagov' }),
  water('Amenajarea piscicolă Moara Domnească și lacurile din împrejurimi', { showBadge: true }),
];

/**
 * `type` is the value reported on a press, so the middle count gives "count 1". That one is zero,
 * to show the row with an empty count beside a five-digit one.
 */
const counts = [
  { type: 0, count: 12_345, title: 'Urmăritori' },
  { type: 1, count: 0, title: 'Postări' },
  { type: 2, count: 15, title: 'Capturi' },
];

const followed = { isFollowed: true, isLoading: false, rating: '4,8 (1.234)' };
/**
 * Leaves `rating` out altogether, so the two follow rows differ in that as well as in the button's
 * state.
 */
const unfollowed = { isFollowed: false, isLoading: false };

const follow = {
  onPressFollow: () => tell('follow'),
  onPressRating: () => tell('rating'),
  onPressShare: () => tell('share'),
};

/**
 * Four point totals, from none to 60,000, each turned into a card model by the presenter.
 * `Object.assign` fills a real `User`, so the presenter still gets an instance with its methods.
 * The second model, for 120 points, is the one that gets a history handler below, chosen by its
 * index; reordering the totals would move the handler to another card.
 */
const levels = [0, 120, 1000, 60_000].map((pointCount) =>
  new LevelPresenter().cardModel(Object.assign(new User(), { experience: { pointCount } })),
);

const { nameStyle, textStyle } = ComponentsStyle.instance.commentView();

/**
 * Turns each word into one piece of text, in the order given. A plain string takes the text style;
 * an object takes the name style and becomes tappable. No spaces are added between pieces, so
 * callers pass them: `{ name: 'Maria Ionescu' }, ' ', 'a apreciat captura ta.'` gives three
 * pieces, of which the first is tappable.
 */
function sentence(...words: (string | { name: string })[]): AttributedText[] {
  return words.map((word) =>
    typeof word === 'string'
      ? new AttributedText(word, textStyle)
      : Object.assign(new AttributedText(word.name, nameStyle), { isTappable: true }),
  );
}

const sentences = [
  sentence({ name: 'Maria Ionescu' }, ' ', 'a apreciat captura ta.'),
  sentence(
    'O nouă captură record a fost adăugată în',
    ' ',
    { name: 'Amenajarea piscicolă Moara Domnească și lacurile din împrejurimi' },
    '.',
  ),
];

/**
 * The second argument differs from row to row, and the render keys these rows by `model.type`, so
 * a new row needs a number of its own.
 */
const settings = [
  new TextDisclosureCell.Model('Notificări push', 0),
  fill(new TextDisclosureCell.Model('Șterge cont', 1), { isDestructive: true }),
  fill(new TextDisclosureCell.Model('Deconectare', 2), { isLoading: true }),
];

/**
 * Three cases: a title alone, a subtitle with the switch on, and a subtitle with the switch
 * loading. They are keyed by index, which holds as long as the array keeps its order.
 */
const switches = [
  new TitleSwitchView.Model('Record personal'),
  fill(new TitleSwitchView.Model('Comentarii'), {
    subtitle: 'Primește notificări atunci când un utilizator comentează la postarea ta.',
    isEnabled: true,
  }),
  fill(new TitleSwitchView.Model('Captura lunii'), {
    subtitle: 'Primește notificare pentru captura lunii.',
    isLoading: true,
  }),
];

/**
 * Visibility is a field of the model, so the sample sets it itself rather than rely on the model's
 * default.
 */
const banner = fill(
  new PermissionBannerView.Model(
    'Acces notificări push',
    'Permite accesul la notificările push din setări.',
  ),
  { isVisible: true },
);

export function RowsSection() {
  return (
    <Samples>
      <LastEvent />
      {Object.entries(people).map(([title, models]) => (
        <Sample key={title} title={title}>
          <RowGroup>
            {models.map((model) => (
              <UserCell
                key={model.id}
                model={model}
                onPress={(id) => tell(`row of ${id}`)}
                onPressButton={() => pressButton(model)}
              />
            ))}
          </RowGroup>
        </Sample>
      ))}
      <Sample title="Waters">
        <RowGroup>
          {waters.map((model) => (
            <WaterNameCell key={model.id} model={model} onPress={(id) => tell(`row of ${id}`)} />
          ))}
        </RowGroup>
      </Sample>
      <Sample title="Counts and what to do">
        <RowGroup>
          <CountsCell counts={counts} onPressCount={(type) => tell(`count ${type}`)} />
          <FollowCell model={followed} {...follow} />
          <FollowCell model={unfollowed} {...follow} />
        </RowGroup>
      </Sample>
      <Sample title="Levels">
        <RowGroup>
          {levels.map((model, index) => (
            <CurrentLevelCell
              key={index}
              model={model}
              onPress={() => tell('level')}
              onPressHistory={index === 1 ? () => tell('history') : undefined}
            />
          ))}
        </RowGroup>
      </Sample>
      <Sample title="No rows yet">
        <EmptyListFrame>Niciun punct de experiență...</EmptyListFrame>
      </Sample>
      <Sample title="Sentences">
        <RowGroup>
          {sentences.map((texts, index) => (
            <TouchableView key={index} onPress={() => tell(`row ${index}`)} style={{ padding: 16 }}>
              <SentenceView texts={texts} onPressText={() => tell(`name ${index}`)} />
            </TouchableView>
          ))}
        </RowGroup>
      </Sample>
      <Sample title="A titled group">
        <RowGroup title="Notificări">
          {settings.map((model) => (
            <TextDisclosureCell key={model.type} model={model} />
          ))}
        </RowGroup>
      </Sample>
      <Sample title="Rows of several kinds">
        <RowGroup>
          <TitleValueView title="Greutate" value="12,4 kg" />
          {switches.map((model, index) => (
            <TitleSwitchView key={index} model={model} />
          ))}
        </RowGroup>
      </Sample>
      <Sample title="A missing permission">
        <PermissionBannerView model={banner} onPressButton={() => tell('settings')} />
      </Sample>
    </Samples>
  );
}
