import { SceneTag } from '@/core/SceneTag';
import { Experience } from '@/data/models/Experience';
import { Level } from '@/data/models/Level';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { newBar, PushedScene } from '@/scenes/shared/PushedScene';
import { TouchablePart } from '@/ui/kit/base/TouchablePart';
import { CurrentLevelCell } from '@/ui/shared/rows/CurrentLevelCell';
import { RowGroup } from '@/ui/shared/rows/RowGroup';
import { RowsPage } from '@/ui/shared/rows/RowsPage';
import { UserCell } from '@/ui/shared/rows/UserCell';
import { awards } from '../shared/awards';
import { BadgeView } from './BadgeView';
import { GridView } from './GridView';
import { MyBadgesInteractor } from './MyBadgesInteractor';
import { MyBadgesLocalization } from './MyBadgesLocalization';
import { MyBadgesModels } from './MyBadgesModels';
import { MyBadgesStyle } from './MyBadgesStyle';

const { levelsGrid, experienceGrid } = MyBadgesStyle.instance;
const texts = MyBadgesLocalization.instance;

/** How far the signed-in user has come, and how to go on. */
export class MyBadgesScene extends PushedScene<SceneTag.MyBadgesScene, MyBadgesModels.Model> {
  static readonly TAG = SceneTag.MyBadgesScene;
  static readonly Model = MyBadgesModels.Model;

  protected readonly bar = newBar(texts.title);
  protected readonly interactor = new MyBadgesInteractor(this.router);

  private readonly openHistory = () => this.interactor.shouldOpenHistory();

  private renderExperience(type: Experience.Type, name: string) {
    const { points, image } = awards[type];
    const { experiencePointsTitle } = ApplicationLocalization.instance;
    return (
      <TouchablePart
        key={type}
        onPress={
          type === Experience.Type.addReview
            ? undefined
            : () => this.interactor.shouldHandleExperienceAction(type)
        }
      >
        <BadgeView
          image={image}
          title={experiencePointsTitle(name, points.toLocaleString())}
          titleStyle={experienceGrid.titleStyle}
        />
      </TouchablePart>
    );
  }

  private renderLevel(level: Level) {
    const isAchieved = this.props.model.achievedLevels.has(level);
    const { levelPointsTitle } = ApplicationLocalization.instance;
    return (
      <BadgeView
        key={level.minimumPoints}
        isAchieved={isAchieved}
        image={isAchieved ? level.largeImage : level.largeGrayImage}
        title={levelPointsTitle(level.title, level.minimumPoints.toLocaleString())}
        titleStyle={isAchieved ? levelsGrid.achievedTitleStyle : levelsGrid.titleStyle}
      />
    );
  }

  override renderContent() {
    const { userCell, levelCell } = this.props.model;
    return (
      <RowsPage>
        <RowGroup>
          <UserCell model={userCell} />
          <CurrentLevelCell model={levelCell} onPressHistory={this.openHistory} />
        </RowGroup>
        <RowGroup title={texts.experiencePointsSectionTitle}>
          <GridView columns={experienceGrid.columns}>
            {MyBadgesModels.experienceTitles.map(([type, title]) =>
              this.renderExperience(type, title),
            )}
          </GridView>
        </RowGroup>
        <RowGroup title={texts.myBadgesSectionTitle}>
          <GridView columns={levelsGrid.columns}>
            {Level.allLevels.map((level) => this.renderLevel(level))}
          </GridView>
        </RowGroup>
      </RowsPage>
    );
  }
}
