import { StyleSheet } from 'react-native';
import { SceneTag } from '@/core/SceneTag';
import type { Report } from '@/data/models/Report';
import { ChoiceCell } from '@/scenes/shared/choice/ChoiceCell';
import { ListScene } from '@/scenes/shared/list/ListScene';
import { newBar } from '@/scenes/shared/PushedScene';
import { FootButton } from '@/ui/kit/buttons/FootButton';
import { PrimaryInputTextField } from '@/ui/kit/fields/PrimaryInputTextField';
import { EmptyListText } from '@/ui/kit/lists/EmptyListText';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ReportEntityInteractor } from './ReportEntityInteractor';
import { ReportEntityLocalization } from './ReportEntityLocalization';
import { ReportEntityModels } from './ReportEntityModels';
import { ReportEntityPresenter } from './ReportEntityPresenter';

/** Tells the team what doesn't belong here, and why. */
export class ReportEntityScene extends ListScene<
  SceneTag.ReportEntityScene,
  Report.Reason,
  ReportEntityModels.Model
> {
  static readonly TAG = SceneTag.ReportEntityScene;
  static readonly Model = ReportEntityModels.Model;

  protected readonly bar = newBar(ReportEntityLocalization.instance.title);
  private readonly presenter = new ReportEntityPresenter(this.props.model);
  protected readonly interactor = new ReportEntityInteractor(
    this.props.route.params.entity,
    this.presenter,
    this.router,
  );

  private readonly onPressReason = (id: string | undefined) =>
    this.interactor.shouldSelectReason(id);

  protected override renderCell(reason: Report.Reason) {
    const cell = this.presenter.cell(reason);
    return <ChoiceCell model={cell} role="checkbox" onPress={this.onPressReason} />;
  }

  protected override renderEmptyState() {
    return <EmptyListText>{ReportEntityLocalization.instance.noResultsText}</EmptyListText>;
  }

  override renderContent() {
    const { detailsInput, reportButton } = this.props.model;
    return (
      <>
        <PrimaryInputTextField
          model={detailsInput}
          onChangeText={(text) => this.interactor.shouldUpdateText(text)}
          style={styles.details}
        />
        {super.renderContent()}
        <FootButton model={reportButton} onPress={() => this.interactor.shouldReport()} />
      </>
    );
  }
}

const styles = StyleSheet.create({
  details: { margin: ApplicationConstraints.constant.x16 },
});
