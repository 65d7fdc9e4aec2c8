import { View } from 'react-native';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { LoadingButton } from '@/ui/kit/buttons/LoadingButton';
import { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import { LoadingImageView } from '@/ui/kit/images/LoadingImageView';
import { FlatListView } from '@/ui/kit/lists/FlatListView';
import { NavigationView } from '@/ui/kit/navigation/NavigationView';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { TextView } from '@/ui/kit/text/TextView';
import { sampleImage } from '../samplePhoto';

const look = ComponentsStyle.instance.catchCell();

/** A card as large as a catch's, which counts the likes given to it. */
class Card extends ModelCell<Card, { model: CardModel }> {
  override render() {
    const { model } = this.props;
    const like = new LoadingButton.Model();
    like.title = new AttributedText(`${model.likes} aprecieri`, look.likeCountStyle);
    like.backgroundColor = ApplicationStyle.colors.transparent;
    return (
      <View
        style={{
          backgroundColor: look.contentBackgroundColor,
          marginBottom: 8,
          padding: 16,
          gap: 8,
        }}
      >
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
          <AvatarImageView model={model.avatar} />
          <TextView style={look.likeCountStyle}>{model.name}</TextView>
        </View>
        <LoadingImageView model={model.photo} style={{ height: 220 }} />
        <TextView style={look.descriptionStyle}>{model.description}</TextView>
        <LoadingButton
          model={like}
          accessibilityLabel={`Apreciază ${model.name}`}
          onPress={() => {
            model.likes += 1;
            model.cellInterface?.reload();
          }}
          style={{ height: 32, alignSelf: 'flex-start' }}
        />
      </View>
    );
  }
}

class CardModel {
  readonly name: string;
  readonly description: string;
  readonly avatar: AvatarImageView.Model;
  readonly photo: LoadingImageView.Model;
  likes = 0;
  cellInterface?: Card;

  constructor(number: number) {
    this.name = `Captura ${number}`;
    this.description = 'Pe ceață, la prima oră. '.repeat(1 + (number % 4));
    this.avatar = new AvatarImageView.Model(
      ComponentsStyle.AvatarImageView.Dimension.medium,
      sampleImage(number + 7),
    );
    this.photo = new LoadingImageView.Model(sampleImage(number), false);
  }
}

interface Row {
  uuid: string;
  model: CardModel;
}

const rowOf = (number: number): Row => ({ uuid: String(number), model: new CardModel(number) });

const list = new FlatListView.Model<Row>();
list.displayedItems = Array.from({ length: 1000 }, (_, index) => rowOf(index + 1));

const dataSource: FlatListView.DataSource<Row> = {
  flatListViewItemKey: (_, row) => row.uuid,
  flatListViewItemType: () => 'card',
  flatListViewItemCell: (_, row) => <Card model={row.model} />,
};

const bar = new NavigationView.Model();
bar.title = 'Capturi';
bar.showBackButton = false;
bar.showTrailingButton = true;
bar.trailingButtonImage = ApplicationStyle.images.addCatchIcon;
bar.trailingButtonAccessibilityLabel = 'Captură nouă';

const barDelegate: NavigationView.Delegate = {
  navigationViewOnPressTrailingButton() {
    const newest = Number(list.displayedItems[0]?.uuid);
    list.displayedItems = [rowOf(newest - 1), ...list.displayedItems];
    list.viewInterface?.reload();
  },
};

export function LongListSection() {
  return (
    <View style={{ flex: 1 }}>
      <NavigationView model={bar} delegate={barDelegate} />
      <FlatListView model={list} dataSource={dataSource} />
    </View>
  );
}
