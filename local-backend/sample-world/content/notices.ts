/**
 * Constant Romanian texts for announcements and for the reasons a user can choose when reporting
 * something. Reasons that suit several kinds of content are defined once and shared between the
 * lists, while those that suit a single kind are mostly written in place. Because of "as const",
 * the announcements form a union of exact shapes, and only the app announcement has
 * latestAppVersion and latestAppBuild, so code must narrow the type before reading them.
 */
export const ANNOUNCEMENTS = [
  {
    type: 'fishing_prohibition',
    title: 'Perioada de prohibiție',
    subtitle: 'Vezi datele și apele în care pescuitul este oprit primăvara.',
    url: 'https://www.anpa.ro',
  },
  {
    type: 'fishing_prohibition',
    title: 'Știuca se odihnește',
    subtitle: 'Din februarie până în martie știuca se eliberează peste tot.',
    url: 'https://www.anpa.ro',
  },
  {
    type: 'latest_android_app',
    title: 'Versiune nouă',
    subtitle: 'Actualizează aplicația ca să ai cele mai noi funcții.',
    url: 'https://play.google.com/store/apps/details?id=app.lumaro',
    latestAppVersion: '9.0.0',
    latestAppBuild: '900',
  },
] as const;

/**
 * The annotation on each constant below keeps it a pair; without it TypeScript would widen the
 * array to string[], which does not fit the lists in REPORT_REASONS.
 */
type Reason = readonly [title: string, subtitle: string];

/**
 * Shared by six of the lists below, so a change of wording shows up in all of them.
 */
const SPAM: Reason = ['Spam', 'Reclame, linkuri sau mesaje repetate.'];
const RUDE: Reason = ['Limbaj jignitor', 'Insulte, amenințări sau discriminare.'];
const FAKE: Reason = ['Informații false', 'Lucruri care nu sunt adevărate sau induc în eroare.'];
const PICTURE: Reason = ['Imagini nepotrivite', 'Violență, nuditate sau cruzime față de animale.'];
const STOLEN: Reason = ['Fotografii furate', 'Pozele aparțin altcuiva.'];
const ILLEGAL: Reason = ['Braconaj', 'Unelte interzise, prohibiție sau pești sub măsură.'];
/**
 * Together with CLOSED it is used only for things that have a place on the map: both kinds of
 * water and fishing spots.
 */
const PLACE: Reason = ['Locație greșită', 'Locul de pe hartă nu este cel adevărat.'];
const CLOSED: Reason = ['Nu mai există', 'Locul s-a închis sau nu mai poate fi folosit.'];

/** By what is reported. */
export const REPORT_REASONS: { [entity: string]: readonly Reason[] } = {
  user: [['Cont fals', 'Se dă drept altcineva.'], RUDE, SPAM, PICTURE],
  public_fishing_water: [FAKE, PLACE, CLOSED, PICTURE],
  private_fishing_water: [
    FAKE,
    ['Prețuri greșite', 'Serviciile costă altceva decât scrie.'],
    PLACE,
    CLOSED,
  ],
  catch: [ILLEGAL, STOLEN, FAKE, PICTURE, SPAM],
  user_post: [SPAM, RUDE, FAKE, PICTURE],
  fishing_water_post: [SPAM, FAKE, PICTURE],
  fishing_spot: [
    PLACE,
    CLOSED,
    ['Loc periculos', 'Mal surpat, curenți sau alte pericole.'],
    PICTURE,
  ],
  comment: [RUDE, SPAM, FAKE],
  review: [['Recenzie falsă', 'Autorul nu a fost niciodată acolo.'], RUDE, SPAM],
};
