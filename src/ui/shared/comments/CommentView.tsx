import { ModelView } from '@/ui/kit/base/ModelView';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { RemarkModel } from '../parts/RemarkModel';
import { RemarkRow } from '../parts/RemarkRow';

export class CommentView extends ModelView<CommentView, CommentView.Props> {
  private readonly style = ComponentsStyle.instance.commentView();

  private report = (event: RemarkRow.Event) => {
    const { model, delegate } = this.props;
    delegate?.[`commentViewOn${event}` as const]?.(this, model.id);
  };

  override render() {
    const { model } = this.props;
    return (
      <RemarkRow model={model} style={this.style} report={this.report}>
        <TextView style={this.style.textStyle}>{model.text}</TextView>
      </RemarkRow>
    );
  }
}

export namespace CommentView {
  export interface Props {
    model: Model;
    delegate?: Delegate;
  }

  type OnPress = (view: CommentView, id: string | undefined) => void;

  export interface Delegate {
    commentViewOnPressContainer?: OnPress;
    commentViewOnPressAvatar?: OnPress;
    commentViewOnPressName?: OnPress;
    commentViewOnPressMore?: OnPress;
  }

  export class Model extends RemarkModel {
    override viewInterface?: CommentView;
  }
}
