import { type ImageRequireSource, StyleSheet, View } from 'react-native';
import type { Experience } from '@/data/models/Experience';
import { CellModel } from '@/ui/kit/base/CellModel';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import type { AttributedText } from '@/ui/kit/text/AttributedText';
import { TextView } from '@/ui/kit/text/TextView';
import { SentenceView } from '@/ui/shared/rows/SentenceView';
import { MyExperiencesStyle } from './MyExperiencesStyle';

const { constant } = ApplicationConstraints;
const style = MyExperiencesStyle.instance.experienceCell;

/** What has won how many points, and when. */
export class MyExperiencesCell extends ModelCell<MyExperiencesCell, MyExperiencesCell.Props> {
  override render() {
    const { model, onPressContainer } = this.props;
    const { image, points, texts, timeAgo } = model;
    return (
      <View style={{ backgroundColor: style.backgroundColor }}>
        <TouchableView onPress={() => onPressContainer(model.experience)} style={styles.row}>
          {image !== undefined && (
            <PictureView source={image} resizeMode="contain" style={styles.image} />
          )}
          <View style={styles.texts}>
            <TextView style={style.pointsStyle}>{points}</TextView>
            <View>
              <SentenceView texts={texts} />
              <TextView style={style.timeAgoStyle}>{timeAgo}</TextView>
            </View>
          </View>
        </TouchableView>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x12,
  },
  image: { width: constant.x50, height: constant.x50 },
  texts: { flex: 1, gap: constant.x4 },
});

export namespace MyExperiencesCell {
  export interface Props {
    model: Model;
    onPressContainer(experience: Experience): void;
  }

  export class Model extends CellModel<MyExperiencesCell> {
    readonly image?: ImageRequireSource;
    readonly points?: string;
    readonly texts: AttributedText[] = [];
    readonly timeAgo?: string;

    /** It's told with the tap. */
    constructor(readonly experience: Experience) {
      super();
    }
  }
}
