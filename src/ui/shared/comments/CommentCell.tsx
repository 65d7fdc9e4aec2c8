import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { RemarkModel } from '../parts/RemarkModel';
import { RemarkRow } from '../parts/RemarkRow';

export class CommentCell extends ModelCell<CommentCell, CommentCell.Props> {
  private readonly style = ComponentsStyle.instance.commentView();

  override render() {
    return (
      <RemarkRow {...this.props} style={this.style}>
        <TextView style={this.style.textStyle}>{this.props.model.text}</TextView>
      </RemarkRow>
    );
  }
}

export namespace CommentCell {
  export interface Props extends RemarkRow.Taps {
    model: Model;
  }

  export class Model extends RemarkModel<CommentCell> {}
}
