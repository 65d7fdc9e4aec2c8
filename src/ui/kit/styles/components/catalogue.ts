import * as styles from './styles';

/** Makes the style record of every view that many screens share. */
class Catalogue {
  primaryLargeButton = () => new styles.PrimaryLargeButton();
  primaryLargeErrorButton = () => new styles.PrimaryLargeErrorButton();
  primaryLargeImageTitleButton = () => new styles.PrimaryLargeImageTitleButton();
  authenticationFooterView = () => new styles.AuthenticationFooterView();
  navigationView = () => new styles.NavigationView();
  primaryInputTextField = () => new styles.PrimaryInputTextField();
  primarySecureInputTextField = () => new styles.PrimarySecureInputTextField();
  searchInputTextField = () => new styles.SearchInputTextField();
  actionAlert = () => new styles.ActionAlert();
  actionSheet = () => new styles.ActionSheet();
  userLocationView = () => new styles.UserLocationView();
  commentView = () => new styles.CommentView();
  firstCommentButton = () => new styles.FirstCommentButton();
  catchCell = () => new styles.CatchCell();
  postCell = () => new styles.PostCell();
  tabView = () => new styles.TabView();
  titleValueView = () => new styles.TitleValueView();
  titleSwitchView = () => new styles.TitleSwitchView();
  titleInputView = () => new styles.TitleInputView();
  speciesView = () => new styles.SpeciesView();
  speciesListView = () => new styles.SpeciesListView();
  speciesListViewCell = () => new styles.SpeciesListViewCell();
  titleSpeciesView = () => new styles.TitleSpeciesView();
  separatorCell = () => new styles.SeparatorCell();
  titleMapView = () => new styles.TitleMapView();
  searchTextDisclosureView = () => new styles.SearchTextDisclosureView();
  textDisclosureCell = () => new styles.TextDisclosureCell();
  commentInputView = () => new styles.CommentInputView();
  avatarImageView = () => new styles.AvatarImageView();
  reviewView = () => new styles.ReviewView();
  addReviewView = () => new styles.AddReviewView();
  titleSubtitleView = () => new styles.TitleSubtitleView();
  bannerView = () => new styles.BannerView();
  addImageView = () => new styles.AddImageView();
  addImagesView = () => new styles.AddImagesView();
  titleDateTimePickerView = () => new styles.TitleDateTimePickerView();
  fishingWaterCell = () => new styles.FishingWaterCell();
  sectionTitleCell = () => new styles.SectionTitleCell();
  serviceCell = () => new styles.ServiceCell();
  linkCell = () => new styles.LinkCell();
  currentLevelCell = () => new styles.CurrentLevelCell();
  horizontalFeedsCell = () => new styles.HorizontalFeedsCell();
  userCell = () => new styles.UserCell();
  followCell = () => new styles.FollowCell();
  waterNameCell = () => new styles.WaterNameCell();
  permissionBannerView = () => new styles.PermissionBannerView();
  fishingSpotCell = () => new styles.FishingSpotCell();
  flatList = () => new styles.FlatList();
  logoImageView = () => new styles.LogoImageView();
  noInternetConnectionView = () => new styles.NoInternetConnectionView();
  locationVisibilityView = () => new styles.LocationVisibilityView();
}

export const instance = new Catalogue();
