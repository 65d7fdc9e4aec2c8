import { Component, Fragment } from 'react';
import { type ImageRequireSource, Pressable, StyleSheet, type TextStyle, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { fill } from '@/core/helpers/fill';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { isSecondTap } from '@/platform/views/secondTap';
import { ImageTitleButton } from '../buttons/ImageTitleButton';
import { LoadingButton } from '../buttons/LoadingButton';
import { CompoundImage } from '../images/CompoundImage';
import { ApplicationConstraints } from '../styles/ApplicationConstraints';
import { ComponentsStyle } from '../styles/ComponentsStyle';
import { AttributedText } from '../text/AttributedText';
import { TextView } from '../text/TextView';

const { constant } = ApplicationConstraints;

/** A card of buttons at the bottom of the screen, with a cancel button under it. */
export class ActionSheetScene extends Component<ActionSheetScene.Props> {
  private readonly style = ComponentsStyle.instance.actionSheet();

  private renderText(text: string | undefined, style: TextStyle) {
    return text ? <TextView style={style}>{text}</TextView> : null;
  }

  private renderSeparator() {
    return <View style={[styles.line, { backgroundColor: this.style.separatorColor }]} />;
  }

  private renderAction(action: ActionSheetScene.Action, index: number) {
    const button = fill(new ImageTitleButton.Model(), {
      image: action.image ? new CompoundImage(action.image, 'center') : undefined,
      imageTintColor: this.style.imageTintColor,
      title: new AttributedText(action.title, this.style.normalActionStyle),
      backgroundColor: this.style.actionBackgroundColor,
    });
    return (
      <Fragment key={index}>
        {index > 0 && this.renderSeparator()}
        <ImageTitleButton
          model={button}
          accessibilityLabel={action.title}
          onPress={() => action.onPress()}
          style={styles.action}
        />
      </Fragment>
    );
  }

  private renderCancel() {
    const { cancelTitle } = ApplicationLocalization.instance;
    const button = fill(new LoadingButton.Model(), {
      title: new AttributedText(cancelTitle, this.style.cancelActionStyle),
      backgroundColor: this.style.cancelActionBackgroundColor,
      borderRadius: this.style.cancelActionBorderRadius,
    });
    return (
      <LoadingButton
        model={button}
        accessibilityLabel={cancelTitle}
        onPress={this.props.onCancel}
        style={styles.cancel}
      />
    );
  }

  override render() {
    const { model, onCancel } = this.props;
    const { title, message, actions } = model;
    const hasTexts = Boolean(title || message);
    return (
      <Pressable
        accessible={false}
        onPress={(event) => {
          if (!isSecondTap(event)) onCancel();
        }}
        style={styles.screen}
      >
        <SafeAreaView style={[styles.area, { backgroundColor: this.style.backgroundColor }]}>
          <View
            style={[
              styles.card,
              {
                backgroundColor: this.style.containerBackgroundColor,
                borderRadius: this.style.containerBorderRadius,
              },
            ]}
          >
            {hasTexts && (
              <>
                <View style={styles.texts}>
                  {this.renderText(title, this.style.titleStyle)}
                  {this.renderText(message, this.style.messageStyle)}
                </View>
                {this.renderSeparator()}
              </>
            )}
            {actions.map((action, index) => this.renderAction(action, index))}
          </View>
          {this.renderCancel()}
        </SafeAreaView>
      </Pressable>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  area: { flex: 1, justifyContent: 'flex-end' },
  card: { marginHorizontal: constant.x16, overflow: 'hidden' },
  texts: { margin: constant.x16, gap: constant.x16 },
  line: { height: constant.xHairline, marginHorizontal: constant.x16 },
  action: { height: constant.x44 },
  cancel: {
    height: constant.x44,
    marginHorizontal: constant.x16,
    marginTop: constant.x8,
    marginBottom: constant.x16,
  },
});

export namespace ActionSheetScene {
  export interface Props {
    model: Model;
    onCancel(): void;
  }

  export class Action {
    constructor(
      public onPress: () => void,
      public title: string,
      public image?: ImageRequireSource,
    ) {}
  }

  export class Model {
    readonly title?: string;
    readonly message?: string;
    readonly actions: Action[] = [];
  }
}
