import { SceneTag } from '@/core/SceneTag';
import type { Experience } from '@/data/models/Experience';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { ListScene } from '@/scenes/shared/list/ListScene';
import { newBar } from '@/scenes/shared/PushedScene';
import { EmptyListFrame } from '@/ui/kit/lists/EmptyListFrame';
import { UnderlinedRow } from '@/ui/kit/lists/UnderlinedRow';
import { MyExperiencesCell } from './MyExperiencesCell';
import { MyExperiencesInteractor } from './MyExperiencesInteractor';
import { MyExperiencesLocalization } from './MyExperiencesLocalization';
import { MyExperiencesPresenter } from './MyExperiencesPresenter';
import { MyExperiencesRouter } from './MyExperiencesRouter';

const { title, noExperiencesText } = MyExperiencesLocalization.instance;

/** For what the signed-in user got their points. */
export class MyExperiencesScene extends ListScene<SceneTag.MyExperiencesScene, Experience> {
  static readonly TAG = SceneTag.MyExperiencesScene;
  static readonly Model = ListPresenter.Model<Experience>;

  protected readonly bar = newBar(title);
  protected override readonly router = new MyExperiencesRouter(this);
  private readonly presenter = new MyExperiencesPresenter(this.props.model);
  protected readonly interactor = new MyExperiencesInteractor(this.presenter, this.router);

  private readonly openSource = (experience: Experience) =>
    this.router.navigateToSource(experience);

  protected override renderCell(experience: Experience) {
    return (
      <UnderlinedRow>
        <MyExperiencesCell
          model={this.presenter.cell(experience)}
          onPressContainer={this.openSource}
        />
      </UnderlinedRow>
    );
  }

  protected override renderEmptyState() {
    return <EmptyListFrame>{noExperiencesText}</EmptyListFrame>;
  }
}
